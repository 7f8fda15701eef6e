// The browser, the wardrobe and the computer's own screen, over the real house.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/Outfit.h"
#include "characters/content/video/VideoOrder.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/UICollectionShelf.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/closet/PlaceTabs.h"
#include "ui/fashion/closet/UIClosetScreen.h"
#include "ui/fashion/closet/UIDresscodeInfoPanel.h"
#include "ui/fashion/workshops/UIModaWorkshop.h"
#include "ui/framework/UIController.h"
#include "ui/info/home/UIInfoPC.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/shops/UIButtonMainShop.h"
#include "ui/shops/UIGenericShop.h"
#include "ui/shops/UIGenericShopItemBox.h"
#include "ui/shops/UIWebShopScreen.h"
#include "ui/shops/gaming/UIGameItemBox.h"
#include "ui/shops/music/UISongFacts.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;
using enum ClothType;
using HouseRules::Store;

namespace {

template <class Screen>
Screen& WaitFor(LivingHouse& house, EPopup kind) {
    REQUIRE(house.LiveUntil([&] { return UIController::instance->IsScreenActive(kind); }, 30));
    house.LiveSeconds(1);
    return dynamic_cast<Screen&>(*UIController::instance->GetScreen(kind));
}

UIWebShopScreen& Browse(LivingHouse& house, Store store) {
    HouseRules::OpenWebShop(store);
    return WaitFor<UIWebShopScreen>(house, EPopup::Shop);
}

void CheckLifeGoesOn(LivingHouse& house) {
    CHECK(house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_Idle; }, 10));
    CHECK_FALSE(house.engine().game_paused);
    CHECK(house.player().actionQueue.empty());
}

VidstarController& Me() {
    return *Engine::Get()->vidstar;
}
std::int64_t WornAt(ClothType place) {
    return Me().avatar->GetPiece(place)->Id_cloth;
}

const DAO::Cloth_item& GetNew(ClothType place, ModaStyle style = ModaStyle::Formal) {
    for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(place, int(Me().avatar->sex)))
        if (!ClothDAO::GetOwned(cloth->Id) && ClothDAO::GetClothStyle1(*cloth) == style) {
            ClothDAO::AddPurchaseCloth(cloth->Id);
            return *cloth;
        }
    throw std::runtime_error("there is no such garment");
}

UICCEditorBox& BoxOf(UIClosetScreen& closet, const DAO::Cloth_item& top) {
    closet.sections->Choose(ClothType::torso);
    const std::string name = LocaleManager::getLiteral(top.Title);
    for (UICCEditorBox* box : closet.GetObject().FindComponents<UICCEditorBox>(false))
        if (box->GetObject().name == name && !box->IsSelected()) return *box;
    throw std::runtime_error("it isn't in the wardrobe");
}

}  // namespace

TEST_SUITE_BEGIN("shopping");

TEST_CASE("the exact price is enough, a second click pays nothing, and what is too dear is refused") {
    LivingHouse house(ChannelType::Gaming);
    UIWebShopScreen& browser = Browse(house, Store::Decoration);
    const auto& boxes = browser.getCurrentGenericShop()->genericItemBoxList;
    house.engine().SetMoney(boxes[0]->price);
    boxes[0]->button->Click();
    CHECK(house.engine().Money() == 0);
    CHECK(boxes[1]->button->isTooDear);
    boxes[1]->button->Click();
    CHECK(UIController::instance->IsTherePopupVisible());

    house.engine().SetMoney(100);
    boxes[0]->button->Click();
    browser.ShowShop(Store::Decoration);  // as the second click of a double click on the shop's tile
    house.LiveSeconds(.15f);
    boxes.at(1)->button->Click();
    CHECK(house.engine().Money() == 100);
    CHECK(DecorationDAO::GetOwned().size() == 1);
}

TEST_CASE("of two orders to go shopping, each opens its own shop") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1"});
    HouseRules::OpenWebShop(Store::Technology);
    HouseRules::OpenWebShop(Store::Food);
    for (const Store ordered : {Store::Technology, Store::Food}) {
        auto& browser = WaitFor<UIWebShopScreen>(house, EPopup::Shop);
        CHECK(browser.current_screen == ordered);
        browser.OnButtonClose();
        REQUIRE(house.LiveUntil([] { return !UIController::instance->IsScreenActive(EPopup::Shop); }, 5));
    }
}

TEST_CASE("a fashion house says that it is new only if a garment came since the player was there") {
    LivingHouse house(ChannelType::Moda, 5, {"quiet=1"});
    const auto findTile = [](UIWebShopScreen& browser) -> UIButtonMainShop& {
        for (UIButtonMainShop* tile :
             browser.getCurrentGenericShop()->GetObject().FindComponents<UIButtonMainShop>())
            if (tile->title->text.Get() == "Maison Pocket") return *tile;
        throw std::runtime_error("there is no such fashion house");
    };
    // This house has garments for the levels 4, 7 and 10, and none between them.
    const struct {
        int level;
        bool isNew, isVisited;
    } days[] = {{4, true, true},  {4, false, false}, {6, false, false},
                {7, true, false}, {10, true, true},  {10, false, false}};
    for (const auto& day : days) {
        CAPTURE(day.level);
        Me().ForceMaxLevel(day.level);
        UIWebShopScreen& browser = Browse(house, Store::Clothing);
        CHECK(findTile(browser).newNotification->IsActiveSelf() == day.isNew);
        if (day.isVisited) {
            findTile(browser).Click();
            browser.OnButtonBack();
            house.Frame();
            CHECK_FALSE(findTile(browser).newNotification->IsActiveSelf());
        }
        browser.OnButtonClose();
        house.GoOnFrom(house.Save());
    }
}

// Presses the button of this game, which begins a video if nothing is missing.
static void PressOnShelf(LivingHouse& house, std::int64_t game) {
    Ui::ShowScreen(EPopup::CollectionGames);
    auto& shelf = WaitFor<UIGenericScreen>(house, EPopup::CollectionGames);
    for (UICollectionItemBox* box : shelf.GetObject().FindComponents<UICollectionItemBox>())
        if (box->GetItemId() == game) return box->botonCrear->Click();
    FAIL("the game isn't on the shelf");
}

TEST_CASE("a game without its console leads to that in the shop, and waits until its parcel is opened") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "money=9000"});
    const auto onSale = GamingGameLibraryDAO::GetActiveConsoles(house.engine().current_day);
    const DAO::Gaming_platform* missing = nullptr;
    for (const auto* console : onSale)
        if (!GamingPlatformDAO::GetPlatformOwned(console->Id)) missing = console;
    REQUIRE(missing != onSale.front());
    const auto& game = *DAO::DAOExcel::Gaming_game->getById_platform(missing->Id);
    GamingGamesOwnedDAO::AddPurchasedGame(game.Id, PuchaseState::Purchased);
    PressOnShelf(house, game.Id);
    UIWebShopScreen& browser = WaitFor<UIWebShopScreen>(house, EPopup::Shop);
    const UIGenericShopItemBox& first = *browser.getCurrentGenericShop()->genericItemBoxList.front();
    first.button->Click();
    CHECK(GamingPlatformDAO::isGamingPlatformOwned(missing->Id) == PuchaseState::Delivering);
    browser.OnButtonClose();
    CheckLifeGoesOn(house);
    PressOnShelf(house, game.Id);
    CHECK(UIController::instance->IsTherePopupVisible());
}

TEST_CASE("a game whose console no shop sells says so, and sends nobody shopping") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto& console = *GamingPlatformDAO::GetRetroNotOwned().front();
    const std::int64_t game = GamingGameLibraryDAO::GenerateGameFor(console)->Id;
    GamingGamesOwnedDAO::AddPurchasedGame(game, PuchaseState::Purchased);
    PressOnShelf(house, game);
    CHECK(UIController::instance->IsTherePopupVisible());
    CHECK_FALSE(HouseRules::IsOrdered(EOrderActions::OA_Shop));
}

TEST_CASE("what a friend lent is neither the player's in the shops nor for sale") {
    const auto checkIsLent = [](const Button& price) {
        CHECK(price.text.Get() == LocaleManager::getLiteral("shop_lent"));
        CHECK_FALSE(price.interactable);
        CHECK_FALSE(price.tooltip->empty());
    };
    {
        LivingHouse house(ChannelType::Gaming);
        const auto& boxes = Browse(house, Store::Games).getCurrentGenericShop()->genericItemBoxList;
        auto& box = dynamic_cast<UIGameItemBox&>(*boxes.front());
        const auto& game = *DAO::DAOExcel::Gaming_game->getByName(box.title->text.Get());
        GamingGamesOwnedDAO::AddPurchasedGame(game.Id, PuchaseState::Purchased, true);
        box.ShowOwnership(game);
        checkIsLent(*box.button);
    }
    {
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        Ui::ShowScreen(EPopup::CollectionGames);
        house.LiveSeconds(1);
        auto& box = *World::Get().FindComponent<UICollectionItemBox>();
        CHECK(box.sellButton->interactable);
        DAO::DAOExcel::Gaming_game_owned->getById_game(box.GetItemId())->Borrowed = 1;
        box.Init(*World::Get().FindComponent<UICollectionShelf>(), box.GetItemId());
        CHECK_FALSE(box.sellButton->interactable);
        CHECK_FALSE(box.sellButton->tooltip->empty());
    }
    LivingHouse house(ChannelType::Music);
    UISongFacts& facts = *Browse(house, Store::Music).GetObject().FindComponent<UISongFacts>();
    DAO::Music_song& song = *DAO::DAOExcel::Music_song
                                 ->FillData([](const DAO::Music_song& one) {
                                     return MusicSongsOwnedDAO::IsSongOwned(one.Id) == PuchaseState::NotOwned;
                                 })
                                 .front();
    MusicSongsOwnedDAO::AddPurchasedSong(song.Id, PuchaseState::Purchased, true);
    facts.Show(song);
    checkIsLent(*facts.price);
}

TEST_CASE("a shop says before the sale that a better instrument has the place, also one just bought") {
    LivingHouse house(ChannelType::Music, 5, {"level=27", "money=9000", "quiet=1"});
    const UIGenericShop& shop = *Browse(house, Store::Instruments).getCurrentGenericShop();
    shop.tabs->Pick(int(InstrumentDAO::InstrumentFamilyType::Micros));
    house.LiveSeconds(1);
    const auto find = [&](Instrument id) -> UIGenericShopItemBox& {
        const std::string name = InstrumentDAO::GetInstrumentName(std::int64_t(id));
        const auto& boxes = shop.genericItemBoxList;
        return **std::ranges::find_if(boxes, [&](auto& box) { return box->title->text.Get() == name; });
    };
    const UIGenericShopItemBox& plainer = find(Instrument::Micro2);
    const auto isSpare = [&] {
        return plainer.note->text.Get() == LocaleManager::getLiteral("unpacked_spare");
    };
    CHECK_FALSE(isSpare());
    find(Instrument::Micro3).button->Click();
    CHECK(isSpare());
}

// Returns the name of a part that sticks out at the left or right of the frame, or nothing.
static std::string OverhangOf(const Widget& frame) {
    const Rect room = frame.GetRect();
    for (const Widget* part : frame.GetObject().FindComponents<Widget>())
        if (const Rect place = part->GetRect();
            part->IsVisible() && (place.x < room.x - 1 || place.Right() > room.Right() + 1))
            return part->GetObject().name;
    return {};
}

TEST_CASE("a workbench is sold for a quarter of its price") {
    LivingHouse house(ChannelType::Moda, 5, {"house=3", "furnished=1", "money=900", "quiet=1"});
    const auto tubs = ModaShopDAO::GetWorkshopOwned(ModaShopDAO::WorkshopType::dyeing);
    Ui::ShowScreen(EPopup::ManageWorkshopsDesk);
    WaitFor<UIModaWorkshop>(house, EPopup::ManageWorkshopsDesk).Sell(*tubs);
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    CHECK(house.engine().Money() == std::nearbyint(900 + float(tubs->Price) / 4));
    CHECK(std::ranges::count(ModaShopDAO::GetOwnedProducts(), &*tubs) == 0);
}

TEST_CASE("an overfull shelf says how many things are too many") {
    const LivingHouse house(ChannelType::Music);
    std::int64_t id = 1000;
    while (MusicSongsOwnedDAO::FreeSongsSpace() > 0)
        MusicSongsOwnedDAO::AddPurchasedSong(++id, PuchaseState::Purchased);
    CHECK(MusicSongsOwnedDAO::HowToMakeRoom() == "Your song shelf is full. Sell a song to make room.");
    for (int more = 0; more < 2; ++more) MusicSongsOwnedDAO::AddPurchasedSong(++id, PuchaseState::Purchased);
    CHECK(MusicSongsOwnedDAO::HowToMakeRoom() == "Your song shelf is overfull. Sell 3 songs to make room.");
}

TEST_CASE("every shop fits its monitor, and whatever is on sale its card") {
    for (const ChannelType channel :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        LivingHouse house(channel, 5, {"house=2", "level=14"});
        UIWebShopScreen& browser = Browse(house, Store::Decoration);
        for (const EnumMember& store : AllOf<Store>()) {
            const auto type = Store(store.value);
            if (!browser.ShopEnabled(type) || !browser.ShopActive(type)) continue;
            CAPTURE(store.name);
            browser.ShowShop(type);
            house.LiveSeconds(1);
            const UIGenericShop* const shop = browser.getCurrentGenericShop();
            if (!shop) continue;  // the browser's own pages are no shops
            CHECK(OverhangOf(shop->GetObject().NeedComponent<Widget>()) == "");
            for (const auto& box : shop->genericItemBoxList)
                CHECK(OverhangOf(box->GetObject().NeedComponent<Widget>()) == "");
        }
    }
}

TEST_CASE("food is sold from the second house on, ten pieces of each") {
    LivingHouse house(ChannelType::Cocina);
    UIWebShopScreen& browser = Browse(house, Store::Food);
    CHECK(browser.uiMain->IsActive());
    house.engine().current_house = 1;
    house.engine().vidstar->mainLevel = 8;
    house.engine().SetMoney(1000);
    browser.ShowShop(Store::Food);
    house.LiveSeconds(1);
    UIGenericShopItemBox& box = *browser.getCurrentGenericShop()->genericItemBoxList.at(0);
    const int before = std::stoi(box.ownedNumber->text.Get());
    for (int i = 0; i < 12; ++i) box.button->Click();
    CHECK(box.ownedNumber->text.Get() == "10/10");
    CHECK(house.engine().Money() == doctest::Approx(1000 - float(10 - before) * box.price));
}

TEST_CASE("the clock stands still in the browser, and life goes on however it closes") {
    const std::pair<const char*, std::function<void(LivingHouse&, UIWebShopScreen&)>> ways[] = {
        {"its button", [](LivingHouse&, UIWebShopScreen& browser) { browser.OnButtonClose(); }},
        {"all screens", [](LivingHouse&, UIWebShopScreen&) { UIController::instance->HideAllScreens(); }}};
    LivingHouse house(ChannelType::Music);
    for (const auto& [name, close] : ways) {
        INFO(name);
        UIWebShopScreen& browser = Browse(house, Store::Main);
        const float day = house.engine().current_day;
        house.LiveSeconds(3);
        CHECK(house.engine().current_day == day);
        close(house, browser);
        CheckLifeGoesOn(house);
    }
}

TEST_CASE("a game that was left from the browser gives the next one its whole HUD") {
    LivingHouse house(ChannelType::Music);
    Browse(house, Store::Main);
    Canvas& hud = *UIController::instance->canvasHUD;
    CHECK(hud.offset.Get() != vec2(0));
    UIController::instance->Reset();
    house.LiveSeconds(1);
    CHECK(hud.offset.Get() == vec2(0));
}

TEST_CASE("a dress takes the place of top and trousers, and the last ones come back") {
    LivingHouse house(ChannelType::Gaming);
    Me().avatar->ChangeSex(AvatarData::ESex::Female);
    const auto &top = GetNew(torso), &otherTop = GetNew(torso), &trousers = GetNew(legs),
               &gown = GetNew(dress);
    const DAO::Cloth_item& noDress = *ClothDAO::GetBasicCloth(dress, int(AvatarData::ESex::Female));
    Outfit outfit(Me());
    outfit.PutOn(top);
    outfit.PutOn(trousers);
    outfit.PutOn(gown);
    CHECK((outfit.IsSeenAt(dress) && !outfit.IsSeenAt(torso) && !outfit.IsSeenAt(legs)));
    outfit.PutOn(noDress);
    CHECK((outfit.Has(top) && outfit.Has(trousers) && !outfit.IsSeenAt(dress)));
    outfit.PutOn(gown);
    outfit.PutOn(otherTop);
    outfit.Dress(*Me().avatar);
    CHECK(WornAt(torso) == otherTop.Id);
    CHECK(WornAt(legs) == trousers.Id);
    CHECK(WornAt(dress) == noDress.Id);
}

TEST_CASE("only what is accepted at the wardrobe stays on, also in a save") {
    enum End { accepted, closed, windowClosed };
    for (const End end : {accepted, closed, windowClosed}) {
        CAPTURE(end);
        LivingHouse house(ChannelType::Gaming);
        Me().avatar->SetClothToPiece(torso, &GetNew(torso, ModaStyle::Basic));
        Me().Save();
        const std::int64_t old = WornAt(torso);
        const DAO::Cloth_item& top = GetNew(torso);
        const std::int64_t expected = end == accepted ? std::int64_t(top.Id) : old;
        house.Order(EOrderActions::OA_ChangeAppearance, FindThing<TClothCloset>());
        UIClosetScreen& closet = WaitFor<UIClosetScreen>(house, EPopup::Closet);
        BoxOf(closet, top).button->Click();
        house.LiveSeconds(.5f);
        CHECK(WornAt(torso) == top.Id);
        CHECK(house.player().root_animator_player()->GetState().IsTagged("changing"));
        if (end != windowClosed) {
            end == accepted ? closet.OnButtonAccept() : UIController::instance->HideAllScreens();
            CheckLifeGoesOn(house);
            CHECK(WornAt(torso) == expected);
        }
        house.GoOnFrom(house.Save());
        CHECK(WornAt(torso) == expected);
    }
}

TEST_CASE("before an event the wardrobe counts what fits the dress code, and one may stay at home") {
    LivingHouse house(ChannelType::Gaming);
    Me().avatar->Undress();
    DAO::Event* const party = DAO::DAOExcel::Event->New();
    party->Id_event = DAO::DAOExcel::Event_data->fill().front()->Id;
    party->Drescode_number = 2;
    party->Drescode_id_style = int(ModaStyle::Rock);
    house.engine().eventController->Plan(*party);
    const DAO::Cloth_item& top = GetNew(torso, ModaStyle::Rock);
    house.Order(EOrderActions::OA_ClothingPreparty, FindThing<TClothCloset>());
    UIClosetScreen& closet = WaitFor<UIClosetScreen>(house, EPopup::Closet);
    const auto count = [&] { return closet.descodeInfoPanel->numStyleText->text.Get(); };
    REQUIRE(closet.descodeInfoPanel->IsVisible());
    CHECK(count() == "0/2");
    UICCEditorBox& box = BoxOf(closet, top);
    box.pointerEnter();
    CHECK(count() == "1/2");
    box.pointerExit();
    CHECK(count() == "0/2");
    box.button->Click();
    CHECK(count() == "1/2");

    closet.buttonCancelParty->Click();
    house.LiveSeconds(2);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    CHECK_FALSE(house.engine().eventController->HasPlans());
    CHECK(WornAt(torso) != top.Id);
    CheckLifeGoesOn(house);
}

TEST_CASE("who wears what an event asks for couldn't be dressed better, also if it asks only for a color") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Event* const party = DAO::DAOExcel::Event->New();
    party->Id_event = DAO::DAOExcel::Event_data->fill().front()->Id;
    party->Drescode_number = 1;
    const auto dressFor = [&](std::string_view color, ModaStyle style) {
        party->Drescode_id_color = ClothDAO::GetColor(color)->Id;
        party->Drescode_id_style = int(style);
        house.engine().eventController->SetEvent(*party, *Me().data);
        return house.engine().eventController->score_desscode;
    };
    Me().avatar->Undress();
    const DAO::Cloth_item& top = GetNew(torso, ModaStyle::Costume);
    Me().avatar->SetClothToPiece(torso, &top);
    const std::string own = top.Color_1,
                      other = own == "color_black_hex" ? "color_red_hex" : "color_black_hex";
    CHECK(dressFor(own, ModaStyle::None) == 100);
    CHECK(dressFor(other, ModaStyle::Costume) == 100);
    CHECK(dressFor(other, ModaStyle::None) == 0);
}

TEST_CASE("who stays at home is paid back for a planned concert, but not for one that was left halfway") {
    for (const bool hasPlayed : {false, true}) {
        CAPTURE(hasPlayed);
        LivingHouse house(ChannelType::Music, 5, {"house=1", "concert=0", "quiet=1"});
        const float spent =
            std::trunc(ConcertDAO::getMoneySpent(*DAO::DAOExcel::Concert_data->FillData().back()));
        REQUIRE(spent > 0);
        if (hasPlayed) {
            REQUIRE(LiveUntilScene(house, "Sala_Conciertos_00"));
            house.LiveSeconds(3);
            house.GoOnFrom(house.Save());
        }
        UIClosetScreen& closet = WaitFor<UIClosetScreen>(house, EPopup::Closet);
        const float before = house.engine().Money();
        closet.buttonCancelParty->Click();
        house.LiveSeconds(2);
        UIController::instance->globalAlertPopup->OnButtonAccept();
        CHECK(house.engine().Money() == before + (hasPlayed ? 0 : spent));
        CheckLifeGoesOn(house);
    }
}

TEST_CASE("the player is told what staying at home costs") {
    const struct {
        ChannelType kind;
        std::vector<std::string> evening;
        bool isLost;
    } cases[] = {{ChannelType::Music, {"house=1", "concert=0"}, false},
                 {ChannelType::Cocina, {"house=1", "restaurant=0"}, true},
                 {ChannelType::Gaming, {"house=1", "good_friends=3", "event=15"}, true},
                 {ChannelType::Gaming, {"house=1", "good_friends=3", "event=5"}, false}};
    for (const auto& [kind, evening, isLost] : cases) {
        CAPTURE(evening.back());
        LivingHouse house(kind, 12, evening);
        WaitFor<UIClosetScreen>(house, EPopup::Closet).buttonCancelParty->Click();
        house.LiveSeconds(1);
        const float paid = EventBooking::WhatWasPaid(*house.engine().eventController->GetEvent());
        const std::string lost =
            LocaleManager::getLiteral("_CancelParty_no_refund", "money", LocaleManager::formatMoney(paid, 0));
        CHECK(UIController::instance->globalAlertPopup->popup->text.Get() == (isLost ? lost : ""));
    }
}

TEST_CASE("better parts are for the computer at which they were asked for, though somebody works at it") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=3", "level=14", "money=5000", "team=1", "furnished=1", "quiet=1"});
    DAO::Gaming_game* game = nullptr;
    for (DAO::Gaming_game* one : GamingGameLibraryDAO::GetNotOwnedGames())
        if (one->Id_platform == int(GamingPlatformDAO::GamingPlatform::PC)) game = one;
    GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Purchased);
    PlayerStateManager& mate = *Game::instance->player.at(1);
    const Engine::Video theirs = std::make_shared<VideoMakerGaming>(
        VideoType::Gameplay, ChannelDAO::getChannel()->Id, mate.vidstarID, game);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(mate, theirs);
    const auto findUsed = [] {
        return FindThing<TComputer>([](const TComputer& one) { return one.isBeingUsed; });
    };
    REQUIRE(house.LiveUntil([&] { return findUsed() != nullptr; }, 60));
    const int wanted = findUsed()->group;
    HouseRules::OpenWebShop(Store::Technology, findUsed());
    SUBCASE("") {}
    SUBCASE("also if the game is left on the way there") {
        house.LiveSeconds(.5f);
        house.GoOnFrom(house.Save());
    }
    WaitFor<UIWebShopScreen>(house, EPopup::Shop);
    CHECK(HouseRules::ComputerToImprove(*house.player().currentOrderQueue)->GetGroup() == wanted);
}

TEST_CASE("a worn computer is repaired for money, once") {
    LivingHouse house(ChannelType::Gaming);
    TComputer& computer = *FindThing<TComputer>();
    const auto open = [&](float lifetime) -> UIInfoPC& {
        UIController::instance->HideAllScreens();
        computer.SetRemainingLifetime(lifetime);
        computer.OpenInfoMenu();
        return WaitFor<UIInfoPC>(house, EPopup::InfoPC);
    };
    const float worn = computer.GetLifeTimeRepair();
    CHECK(open(worn).repairButton->IsDisabled());

    house.engine().SetMoney(computer.GetRepairCost() - 1);
    CHECK(open(worn - 1).repairButton->isTooDear);
    open(worn - 1).repairButton->Click();
    CHECK(UIController::instance->IsScreenActive(EPopup::InfoPC));
    CHECK_FALSE(house.engine().unexpectedIntruders->oneTimeTechnician);
    UIController::instance->globalAlertPopup->Out();

    house.engine().SetMoney(100);
    CHECK_FALSE(open(worn - 1).repairButton->isTooDear);
    open(worn - 1).repairButton->Click();
    CHECK(open(worn - 1).repairButton->IsDisabled());
    const auto saysThat = [&](const char* text) {
        return open(worn - 1).repairNote->text.Get() == LocaleManager::getLiteral(text);
    };
    CHECK(saysThat("_pc_help_comes"));
    Ref<TObject>& repaired = house.engine().unexpectedIntruders->tObject;
    const Ref<TObject> thisOne = std::exchange(repaired, nullptr);
    CHECK(saysThat("_pc_help_elsewhere"));
    repaired = thisOne;
    UIController::instance->HideAllScreens();
    CHECK(house.LiveUntil([&] { return computer.GetRemainingLifetime() > worn; }, 120));
    CHECK(house.engine().Money() == 100 - computer.GetRepairCost());
}

TEST_CASE(
    "a repair that was paid is done also when the game is saved and loaded before the technician came") {
    LivingHouse house(ChannelType::Gaming);
    const float worn = FindThing<TComputer>()->GetLifeTimeRepair() - 1;
    FindThing<TComputer>()->SetRemainingLifetime(worn);
    house.engine().SetMoney(100);
    FindThing<TComputer>()->ChooseRepair();
    REQUIRE(house.engine().Money() < 100);
    house.GoOnFrom(house.Save());
    CHECK(FindThing<TComputer>()->GetRemainingLifetime() > worn + 1);
    CHECK(FindThing<TComputer>()->GetNumReparations() == 1);
}

TEST_SUITE_END();
