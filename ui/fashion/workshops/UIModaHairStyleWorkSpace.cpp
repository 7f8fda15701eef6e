#include "ui/fashion/workshops/UIModaHairStyleWorkSpace.h"

#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/EPlayerStates.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_hairs_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/creation/UICCColorBox.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/workshops/Requirement.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/TooDear.h"

using namespace platform;
using enum ClothType;
using Kind = ModaShopDAO::WorkshopType;

COMPONENT_FROM(UIModaHairStyleWorkSpace, UIWorkbenchScreen, transAnchor, colorPickerBox, anchorColours,
               buttonConfirm)

static const AvatarData& Me() {
    return *Engine::Get()->vidstar->avatar;
}

// ---- Opening and closing

void UIModaHairStyleWorkSpace::Awake() {
    Listen(sections->picked, [this](int section) { ChangeSection(section); });
    Listen(buttonConfirm->clicked, [this] { PurchaseClothPiece(); });
}

void UIModaHairStyleWorkSpace::In(delegate_InFinished callback) {
    UIWorkbenchScreen::In(std::move(callback));
    ClickWithKey(*buttonConfirm);
}

void UIModaHairStyleWorkSpace::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    if (isFirstChoice_ && !_chosenColor) return Out({});
    if (IsColorsOpened()) return LoadSection();
    UIWindowScreen::OnButtonClose();
}

// Only a choice that costs something counts as work that the player could lose.
std::string UIModaHairStyleWorkSpace::Work() const {
    const bool isChoice = _chosenCloth && (!isFirstChoice_ || _chosenColor) && GetHairStylePrice() > 0;
    return isChoice ? Join(_chosenCloth->Id, ' ', _chosenColor ? _chosenColor->Name : "") : "";
}

// ---- The styles

void UIModaHairStyleWorkSpace::FillData() {
    Begin(LivePlayer::InMirror(.02f, .63f));
    const std::vector<Tab*> tabs = sections->GetObject().FindComponents<Tab>();
    tabs[1]->isLocked = Me().sex == AvatarData::ESex::Female;
    sections->chosen = shownSection_ = 0;
    LoadSection();
}

void UIModaHairStyleWorkSpace::ChangeSection(int section) {
    sections->chosen = shownSection_;  // keep the old tab until the player agrees to leave it
    LeaveWork([this, section] {
        sections->chosen = shownSection_ = section;
        LoadSection();
    });
}

ClothType UIModaHairStyleWorkSpace::Section() const {
    return sections->chosen == 0 ? hair : beard;
}

void UIModaHairStyleWorkSpace::LoadSection() {
    _hairItems.clear();
    Clear(transAnchor->GetObject());
    ForgetChoice();
    ShowOnModel();
    sectionTitle->text =
        LocaleManager::getLiteral(Section() == hair ? "character_editor_hair" : "character_editor_beard");
    transAnchor->ScrollTo(0);

    const int level = ModaShopDAO::GetWorkshopLevel(Kind::hairdress);
    for (const DAO::Cloth_item* style : ClothDAO::GetCloth(Section())) {
        const auto row = DAO::DAOExcel::Moda_hairs_data->getByHair(std::int64_t(style->Id));
        if (!row || style->Sex != std::int64_t(Me().sex)) continue;
        const auto needs = ModaShopDAO::GetProductByName(row->Workshop_req);
        // A style that the Vidstar wears or owns already can be chosen at any level of the workbench.
        const bool isOwn = IsWorn(*style) || ClothDAO::GetOwned(style->Id);
        CreateHairItem(
            *style, !isOwn && needs && level < needs->Product_level ? RequiresWorkbench(needs->Product) : "");
    }
    ChooseFirst();
}

// Chooses the style that the Vidstar wears, or else the first one in the list.
void UIModaHairStyleWorkSpace::ChooseFirst() {
    if (_hairItems.empty()) return Focus::Set(nullptr);
    const auto worn =
        std::ranges::find_if(_hairItems, [this](const Item& item) { return IsWorn(*item.hair); });
    const Item& first = worn == _hairItems.end() ? _hairItems.front() : *worn;
    SetChosenHair(*first.hair);
    isFirstChoice_ = true;
    Focus::Set(first.box->button.Get());
}

void UIModaHairStyleWorkSpace::ForgetChoice() {
    isFirstChoice_ = false;
    _chosenCloth = nullptr;
    _chosenColor = nullptr;
    colorPickerBox->SetActive(false);
    hint->SetActive(true);
    SetHairPrice(-1);
}

// Adds a style to the list, in the colour that the Vidstar's hair or beard has now.
void UIModaHairStyleWorkSpace::CreateHairItem(const DAO::Cloth_item& style, std::string needs) {
    auto& box = AddBox<UICCEditorBox>("New_GUI/Creation/PieceBox", transAnchor->GetObject());
    const std::string name = LocaleManager::getLiteral(style.Title);
    box.GetObject().name = name;
    box.ShowPicture(style, Me().GetPiece(Section())->Color_1);
    box.SetSelected(false);
    box.SetLock(!needs.empty());
    box.button->tooltip = needs.empty() ? name : std::move(needs);
    box.Fill(&style, [this, &style] { SetChosenHair(style); });
    // A click on the chosen style moves the focus to its colours, if it has any.
    Listen(box.button->clicked, [this, &style] {
        if (_chosenCloth == &style && colorPickerBox->IsActiveSelf()) Focus::Set(firstColour_.Get());
    });
    _hairItems.push_back({&box, &style});
}

// Chooses this style. If it has colours, the player must choose one of them before paying.
void UIModaHairStyleWorkSpace::SetChosenHair(const DAO::Cloth_item& style) {
    isFirstChoice_ = false;
    _chosenCloth = &style;
    _chosenColor = nullptr;
    hint->SetActive(ClothDAO::IsBasicCloth(style));
    for (const auto& [box, one] : _hairItems) box->SetSelected(one == &style);
    ShowOnModel();
    colorPickerBox->SetActive(false);
    if (style.Num_editable_colors < 1) return SetHairPrice(GetHairStylePrice());
    SetHairPrice(-1);
    OpenColours();
}

// ---- The colours

bool UIModaHairStyleWorkSpace::IsColorsOpened() const {
    // The colours stay visible after the player has chosen one, but then they no longer count as open.
    return colorPickerBox->IsActiveSelf() && !_chosenColor;
}

void UIModaHairStyleWorkSpace::OpenColours() {
    colorPickerBox->SetActive(true);
    Clear(*anchorColours);
    firstColour_ = nullptr;
    const auto add = [&](const DAO::Cloth_color& colour, std::string needs) {
        if (colour.Dye_price < 1) return;
        auto& box = AddBox<UICCColorBox>("New_GUI/Creation/ColorBox", *anchorColours);
        box.GetObject().name = colour.Name;
        box.Fill(false, ClothDAO::GetColorEngine(colour.Name), [this, &colour] { SetChosenColor(colour); });
        box.button->tooltip = ClothDAO::GetColorName(colour.Name);
        if (!needs.empty()) box.Lock(std::move(needs));
        if (!firstColour_) firstColour_ = box.button.Get();
    };
    const int level = ModaShopDAO::GetWorkshopLevel(Kind::hairdress);
    for (const DAO::Cloth_color* colour : ModaShopDAO::FillHairColorsFromWorkshopLevelToLow(level, 0))
        add(*colour, "");
    for (const DAO::Cloth_color* colour : ModaShopDAO::FillHairColorsHigherThanWorkshopLevel(level, 0))
        add(*colour, RequiresWorkbench(colour->Workshop_hairdress_req));
    Focus::Set(firstColour_.Get());
}

void UIModaHairStyleWorkSpace::SetChosenColor(const DAO::Cloth_color& colour) {
    _chosenColor = &colour;
    SetHairPrice(GetHairStylePrice());
    Focus::Set(buttonConfirm->IsActive() ? buttonConfirm.Get() : nullptr);
    ShowOnModel();
}

// Shows the choice on the model, without a hat, so that the hair can be seen.
void UIModaHairStyleWorkSpace::ShowOnModel() {
    AvatarData& look = model_.GetAvatar();
    for (const ClothType place : {hair, beard}) *look.GetPiece(place) = *Me().GetPiece(place);
    look.SetClothToPiece(hat, &*ClothDAO::GetBasicCloth(hat, int(look.sex)));
    if (_chosenCloth) {
        look.SetClothToPiece(Section(), _chosenCloth);
        look.GetPiece(Section())->Color_1 =
            _chosenColor ? _chosenColor->Name : Me().GetPiece(Section())->Color_1;
    }
    model_.Redress();
}

// If the Vidstar has no beard, the style that stands for no beard counts as worn.
bool UIModaHairStyleWorkSpace::IsWorn(const DAO::Cloth_item& style) const {
    const ClothDAO::Cloth worn = ClothDAO::GetCloth(Me().GetPiece(Section())->Id_cloth);
    return worn ? worn->Id == style.Id : ClothDAO::IsBasicCloth(style);
}

// ---- Paying

void UIModaHairStyleWorkSpace::SetHairPrice(std::int64_t price) {
    buttonConfirm->GetObject().SetActive(price > 0);
    buttonConfirm->text =
        LocaleManager::getLiteral("_ui_apply_price", "price", LocaleManager::formatMoney(float(price), 0));
    // In the tutorial, never block the button, because the player can't close the screen there.
    SetTooDear(*buttonConfirm, !Tutorial::IsRunning() && !CanPay(float(price)));
}

// Returns the price of the chosen style and colour, or 0 if the Vidstar wears them already.
std::int64_t UIModaHairStyleWorkSpace::GetHairStylePrice() const {
    const std::int64_t cut = DAO::DAOExcel::Game_balance->moda_hair_ink_base_price->Value;
    const bool isWorn = IsWorn(*_chosenCloth);
    if (!_chosenColor) return isWorn ? 0 : cut;
    const bool isSame = isWorn && (!ClothDAO::GetOwned(_chosenCloth->Id) ||
                                   ClothDAO::GetColor1_Owned(*_chosenCloth) == _chosenColor->Name);
    return isSame ? 0 : _chosenColor->Dye_price + cut;
}

void UIModaHairStyleWorkSpace::PurchaseClothPiece() {
    if (Tutorial::IsRunning()) {
        OnPurchaseAnswer(true);
        Tutorial::CompleteObjective(EObjective::ModaCambiaPeinado);
        return Out({});
    }
    const std::string price = LocaleManager::formatMoney(float(GetHairStylePrice()), 0);
    UIController::instance->ShowConfirmPopup(LocaleManager::getLiteral("_confirm_moda_hair", "price", price),
                                             LocaleManager::getLiteral("_aceptar"),
                                             LocaleManager::getLiteral("_cancel"),
                                             [self = Ref(this)](bool accepted) {
                                                 if (!self) return;
                                                 self->OnPurchaseAnswer(accepted);
                                                 self->OnButtonClose();
                                             });
}

void UIModaHairStyleWorkSpace::OnPurchaseAnswer(bool result) {
    if (!result || !_chosenCloth || (_chosenCloth->Num_editable_colors > 0 && !_chosenColor)) return;
    const auto [style, colour] = std::pair(_chosenCloth, _chosenColor);
    ForgetChoice();
    if (!Engine::Get()->PurchaseHair(*style, colour))
        return UIController::instance->ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
    GoToWorkbench(Kind::hairdress, EPlayerStates::PS_DyeHair);
    WorkshopJobs::OrderHair(*style, colour);
}
