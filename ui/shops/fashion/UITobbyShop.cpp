/*
 * Runs the clothes shop as two pages: the tiles of the fashion houses, then the garments of the
 * chosen one. `FillShop` builds the tiles, and a click on a tile calls `SelectBrand`, which
 * prepares the tabs and styles and then calls `FillTobby`. Later picks of a tab or a style call
 * `FillTobby` directly. `brandNumber_` and `styles_` carry the chosen house between these calls,
 * so `SelectBrand` has to come first. `OnSale` decides for both pages what the player's level lets
 * him see.
 */
#include "ui/shops/fashion/UITobbyShop.h"

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Company_data.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_brand_news.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaBrandNewsDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/shops/UIButtonMainShop.h"
#include "ui/shops/UIGenericShopItemBox.h"
#include "ui/shops/UIWebShopScreen.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using Clothes = ClothDAO::Clothes;

COMPONENT_FROM(UITobbyShop, UIGenericShop, brandsPanel, filters, styleChoice, heading)

namespace {

// Serves as "no limit" when passed as a level, which holds as long as no garment has a level above
// 100.
constexpr int anyLevel = 100;

int PlayersLevel() {
    return int(Engine::Get()->vidstar->mainLevel);
}

Clothes OnSale(std::int64_t brand, int level) {
    Clothes found = ClothDAO::GetStoreClothes(level);
    std::erase_if(found, [brand](const DAO::Cloth_item* cloth) { return cloth->Brand != brand; });
    return found;
}

// Says if the garment belongs under this tab. Garments of type `piercing` are under the tab `neck`.
bool IsUnder(const Tab& tab, const DAO::Cloth_item& cloth) {
    const auto type = ClothType(cloth.Type);
    // The tab's object name is its key, and "All" takes everything. A piercing is compared as
    // `neck`, so a tab named after `piercing` would stay empty.
    return tab.GetObject().name == "All" ||
           tab.GetObject().name == NameOf(type == ClothType::piercing ? ClothType::neck : type);
}

// The tab `neck` joins the texts `name_neck` and `name_piercing`, because it holds both types.
std::string TabName(const Tab& tab) {
    const auto text = [](std::string_view place) { return LocaleManager::getLiteral(Join("name_", place)); };
    const std::string& place = tab.GetObject().name;
    return place == "neck" ? Join(text(place), " · ", text("piercing")) : text(place);
}

// Names that give no style are left out, so there are up to three entries. Their order matters:
// `FillTobby` finds a style by its place in this list.
std::vector<ModaStyle> StylesOf(const DAO::Moda_brand& brand) {
    std::vector<ModaStyle> styles;
    for (const std::string& name : {brand.Style_1, brand.Style_2, brand.Style_3})
        if (const ModaStyle style = ModaLibraryDAO::GetStyleByName(name); style != ModaStyle::None)
            styles.push_back(style);
    return styles;
}

// Says if the brand has news. New ones come when a garment is on sale that was above the player's level at
// the last visit.
bool HasNews(std::int64_t brand, const Clothes& onSale) {
    // If the row holds level 3, a garment of level 4 on sale brings news, while one of level 3
    // does not. The last line asks again, so news added just now counts at once.
    const auto news = ModaBrandNewsDAO::GetBrandNews(brand);
    if (news && !ModaBrandNewsDAO::CheckIfThereAreNewsByBrandId(brand) &&
        std::ranges::any_of(onSale, [&](const DAO::Cloth_item* cloth) { return cloth->Level > news->Level; }))
        ModaBrandNewsDAO::AddNewsByBrandId(brand);
    return ModaBrandNewsDAO::CheckIfThereAreNewsByBrandId(brand);
}

// Reads the company from the table, because `CompanyDAO::GetCompanyById` knows only those for the player's
// type of channel, and everybody buys clothes here.
std::string HouseName(const DAO::Moda_brand& brand) {
    return CompanyDAO::GetCompanyName(DAO::DAOExcel::Company_data->getByid(brand.Id));
}

std::string TileLine(const DAO::Moda_brand& brand, bool isOpen) {
    if (isOpen) {
        std::string styles;
        for (const ModaStyle style : StylesOf(brand))
            styles += (styles.empty() ? "" : " · ") + ModaLibraryDAO::GetStyleName(style);
        return styles;
    }
    // Nothing is on sale at the player's level here, so the garments are fetched again without
    // that limit. With garments of levels 12, 7 and 9, the line names 7.
    std::int64_t lowest = anyLevel;
    for (const DAO::Cloth_item* cloth : OnSale(brand.Id, anyLevel))
        lowest = std::min<std::int64_t>(lowest, cloth->Level);
    return LocaleManager::getLiteral("_level_requiered", "level", Join(lowest));
}

}  // namespace

void UITobbyShop::Awake() {
    Listen(tabs->picked, [this](int) { FillTobby(); });
    Listen(styleChoice->picked, [this](int) { FillTobby(); });
    // The key does nothing while the list is inactive or already open, or while a popup is
    // visible. Otherwise the list gets the focus first and then the click.
    Listen(InputEventManager::OnAlt1, [this] {
        if (!styleChoice->IsActive() || styleChoice->IsOpen() ||
            UIController::instance->IsTherePopupVisible())
            return;
        Focus::Set(styleChoice.Get());
        styleChoice->Click();
    });
    // A tab without text gets its name as a tooltip, as nothing else on it would spell out what it
    // holds.
    for (Tab* tab : tabs->GetObject().FindComponents<Tab>())
        if (tab->text->empty()) tab->tooltip = TabName(*tab);
}

// Switches the two pages in opposite directions, so that tiles and garments are not shown
// together.
void UITobbyShop::ShowPage(bool isBrand) {
    brandsPanel->SetActive(!isBrand);
    filters->SetActive(isBrand);
    content->GetObject().SetActive(isBrand);
}

// ---- The fashion houses

void UITobbyShop::FillShop() {
    // Also runs on the way back from a house, through `backClicked`, so the garments and the old
    // tiles have to go first.
    ClearBoxes();
    ShowPage(false);
    heading->text = LocaleManager::getLiteral("_shop_name_Clothing");
    for (const auto& old : brandsPanel->GetChildren()) {
        old->SetActive(false);
        old->Destroy();
    }
    // Must come before the tiles, because `HasNews` reads a row for each house and finds no news
    // without one.
    ModaBrandNewsDAO::CreateBrandNewsTableIfNeeded();
    for (const DAO::Moda_brand* brand : DAO::DAOExcel::Moda_brand->fill()) AddBrandTile(*brand);
}

void UITobbyShop::AddBrandTile(const DAO::Moda_brand& brand) {
    constexpr Tone tints[] = {Tone(0xFFD2E1), Tone(0xFFE1B8), Tone(0xD8CEFF), Tone(0xD3F0DA), Tone(0xCFE6FD)};
    // This one list decides if the house is open, which line its tile shows and if it has news.
    const Clothes onSale = OnSale(brand.Id, PlayersLevel());
    auto& tile =
        UIButtonMainShop::Add(*brandsPanel, {.name = HouseName(brand),
                                             .line = TileLine(brand, !onSale.empty()),
                                             .picture = Join("New_GUI/UIShop/fronts/brand_", brand.Id),
                                             .tint = tints[brand.Id % std::size(tints)],
                                             .isOpen = !onSale.empty(),
                                             .hasNews = HasNews(brand.Id, onSale)});
    tile.height = 236;
    Listen(tile.clicked, [this, &brand] { SelectBrand(brand); });
    // The first tile that can take the focus gets it if nothing has it. The house visited last
    // then takes it over, so that going back returns the player to that tile.
    if (tile.canFocus && (!Focus::Get() || brand.Id == brandNumber_)) Focus::Set(&tile);
}

// ---- The clothes of one fashion house

void UITobbyShop::SelectBrand(const DAO::Moda_brand& brand) {
    // Notes the visit, with which `HasNews` compares the garments the next time the tiles are
    // built.
    ModaBrandNewsDAO::VisitBrand(brand.Id);
    brandNumber_ = brand.Id;
    heading->text = HouseName(brand);
    webShop_->SetStoreDepth(1);
    ShowPage(true);

    const Clothes onSale = OnSale(brand.Id, PlayersLevel());

    for (Tab* tab : tabs->GetObject().FindComponents<Tab>()) {
        const bool hasSome =
            std::ranges::any_of(onSale, [&](const DAO::Cloth_item* cloth) { return IsUnder(*tab, *cloth); });
        // A tab under which this house sells nothing at the player's level is dimmed and cannot be
        // picked.
        tab->interactable = hasSome;
        tab->grey = !hasSome;
        tab->alpha = hasSome ? 1 : .3f;
    }
    // Both choices return to their first entry before `FillTobby` reads them. A place left over
    // from the last house could otherwise lie beyond the end of the new `styles_`.
    tabs->chosen = 0;
    styles_ = StylesOf(brand);
    std::vector<DropDown::Entry> choices{{LocaleManager::getLiteral("_shop_all_styles")}};
    for (const ModaStyle style : styles_) choices.push_back({ModaLibraryDAO::GetStyleName(style)});
    styleChoice->SetOptions(std::move(choices));
    styleChoice->chosen = 0;
    FillTobby();
}

void UITobbyShop::FillTobby() {
    // `chosen` is used as a place in the list of tabs found below the object, so both must count
    // the tabs in the same order.
    const Tab& tab = *tabs->GetObject().FindComponents<Tab>()[tabs->chosen];
    Clothes shown = OnSale(brandNumber_, PlayersLevel());
    // Entry 0 of the choice means all styles, so the others are shifted by one: entry 2 compares
    // with `styles_[1]`. The comparison uses what `GetClothStyle1` gives for the garment.
    std::erase_if(shown, [&](const DAO::Cloth_item* cloth) {
        return !IsUnder(tab, *cloth) || (styleChoice->chosen > 0 && ClothDAO::GetClothStyle1(*cloth) !=
                                                                        styles_[styleChoice->chosen - 1]);
    });
    Fill(shown, [this](const DAO::Cloth_item& cloth, UIGenericShopItemBox& box) { ShowGarment(cloth, box); });
    // Entering a house is enough for this objective, since `SelectBrand` ends here.
    Tutorial::CompleteObjective(EObjective::RopaSelecionar);
}

void UITobbyShop::ShowGarment(const DAO::Cloth_item& cloth, UIGenericShopItemBox& box) {
    using enum UIGenericShopItemBox::itemState;
    const float price = ClothDAO::GetClothPrice(cloth);
    // The second argument is the discount in whole per cent: a price of 15 against 20 in the table
    // gives 100 * (1 - 0.75) = 25, and equal prices give 0. The table's price is the divisor, so
    // it must not be zero.
    box.ShowGarment(cloth, int(std::lround(100 * (1 - price / float(cloth.Price)))));
    box.SetPrice(price);
    box.ChangeState(ClothDAO::GetOwned(cloth.Id) ? owned : normal);
    box.callbackPurchase = [this, &cloth](UIGenericShopItemBox& pressed) { ItemSelected(cloth, pressed); };
}

void UITobbyShop::ItemSelected(const DAO::Cloth_item& cloth, UIGenericShopItemBox& box) {
    // The box turns to `owned` only after the engine has accepted the purchase; a refusal leaves
    // it as it was.
    if (!CanPay(box.price) || !Engine::Get()->PurchaseCloth(cloth)) return;
    box.ChangeState(UIGenericShopItemBox::itemState::owned);
    SoundManager::playSound("tienda_comprar");
}
