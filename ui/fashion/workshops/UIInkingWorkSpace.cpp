#include "ui/fashion/workshops/UIInkingWorkSpace.h"

#include "characters/avatar/AvatarData.h"
#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/EPlayerStates.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/workshops/UIInkingWorkSpaceColourSelector.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/TooDear.h"

using namespace platform;

COMPONENT_FROM(UIInkingWorkSpace, UIWorkbenchScreen, clothesAnchor, colourSelectorBox, InkButton)

// The places on the body, in the order of the tabs.
static constexpr std::array places{ClothType::hat,   ClothType::glasses, ClothType::jacket,
                                   ClothType::torso, ClothType::dress,   ClothType::legs};

// ---- Opening and closing

void UIInkingWorkSpace::Awake() {
    Listen(sections->picked, [this](int section) { ChangeSection(section); });
    Listen(InkButton->clicked, [this] { OnInkButton(); });
}

void UIInkingWorkSpace::In(delegate_InFinished callback) {
    UIWorkbenchScreen::In(std::move(callback));
    ClickWithKey(*InkButton);
}

void UIInkingWorkSpace::OnButtonClose() {
    if (colourSelectorBox->IsPickerOpen()) return colourSelectorBox->HidePicker();
    const bool isUntouched = isFirstChoice_ && colourSelectorBox->AreClothColorsTheOriginals();
    if (colourSelectorBox->GetClothItem() && !isUntouched) return LeaveWork([this] { LoadClothSection(); });
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    Out({});
}

// ---- The garments

void UIInkingWorkSpace::FillData() {
    Begin(LivePlayer::InMirror());
    outfit_.emplace(model_.GetVidstar());
    InitializePiecesList();
    LoadClothSection();
}

// Locks the tabs without clothes that can be dyed, and chooses the first of the others.
void UIInkingWorkSpace::InitializePiecesList() {
    const std::vector<Tab*> tabs = sections->GetObject().FindComponents<Tab>();
    shownSection_ = 0;
    for (int i = int(places.size()); i-- > 0;) {
        ClothDAO::Clothes& pieces = currentPieces_[places[i]] =
            ClothDAO::GetClothPurchased(places[i], int(model_.GetAvatar().sex));
        std::erase_if(pieces, [](const DAO::Cloth_item* cloth) {
            return cloth->Num_editable_colors < 1 || ClothDAO::IsBasicCloth(*cloth);
        });
        tabs[i]->text = LocaleManager::getLiteral(Join("name_", NameOf(places[i])));
        tabs[i]->isLocked = pieces.empty();
        tabs[i]->tooltip = pieces.empty() ? LocaleManager::getLiteral("_dye_nothing_here") : "";
        if (!pieces.empty()) shownSection_ = i;
    }
}

void UIInkingWorkSpace::ChangeSection(int section) {
    sections->chosen = shownSection_;  // keep the old tab until the player agrees to leave it
    LeaveWork([this, section] {
        shownSection_ = section;
        LoadClothSection();
    });
}

void UIInkingWorkSpace::LoadClothSection() {
    CloseColourSelector();
    shownItems_.clear();
    Clear(clothesAnchor->GetObject());
    sections->chosen = shownSection_;
    const ClothType place = places[std::size_t(shownSection_)];
    sectionTitle->text = LocaleManager::getLiteral(Join("name_", NameOf(place)));
    clothesAnchor->ScrollTo(0);
    for (const DAO::Cloth_item* cloth : currentPieces_[place]) FillBox(*cloth);
    isFirstChoice_ = !shownItems_.empty();
    if (isFirstChoice_) OpenColourSelector(*shownItems_.front().cloth);
    Focus::Set(shownItems_.empty() ? nullptr : shownItems_.front().box->button.Get());
}

void UIInkingWorkSpace::FillBox(const DAO::Cloth_item& cloth) {
    auto& box = AddBox<UICCEditorBox>("New_GUI/Creation/PieceBox", clothesAnchor->GetObject());
    box.GetObject().name = LocaleManager::getLiteral(cloth.Title);
    box.button->tooltip = box.GetObject().name;
    const auto [color1, color2] = WorkshopJobs::ColoursSoon(cloth);
    box.ShowPicture(cloth, color1, color2);
    box.SetSelected(false);
    box.Fill(&cloth, [this, &cloth] {
        LeaveWork([this, &cloth] {
            isFirstChoice_ = false;
            OpenColourSelector(cloth);
        });
        MarkChosen();
    });
    // A click on the chosen garment moves the focus to its colours.
    Listen(box.button->clicked, [this, &cloth] {
        if (colourSelectorBox->GetClothItem() == &cloth) colourSelectorBox->FocusColours();
    });
    shownItems_.push_back({&box, &cloth});
}

void UIInkingWorkSpace::MarkChosen() {
    for (const auto& [box, cloth] : shownItems_) box->SetSelected(cloth == colourSelectorBox->GetClothItem());
}

// ---- The garment's colours

void UIInkingWorkSpace::OpenColourSelector(const DAO::Cloth_item& cloth) {
    hint->SetActive(false);
    colourSelectorBox->Init(cloth, [this] { ShowColours(); });
    outfit_->PutOn(cloth);
    ShowColours();
    MarkChosen();
}

void UIInkingWorkSpace::CloseColourSelector() {
    colourSelectorBox->HideColourSelector();
    hint->SetActive(true);
    ShowColours();
    MarkChosen();
}

// Shows the chosen colours on the live picture, and their price on the button.
void UIInkingWorkSpace::ShowColours() {
    outfit_->Dress(model_.GetAvatar());
    const DAO::Cloth_item* const cloth = colourSelectorBox->GetClothItem();
    if (cloth) {
        AvatarData::Piece& piece = *model_.GetAvatar().GetPiece(ClothType(cloth->Type));
        std::tie(piece.Color_1, piece.Color_2) =
            std::tie(colourSelectorBox->GetColors()[0], colourSelectorBox->GetColors()[1]);
    }
    model_.Redress();

    InkButton->GetObject().SetActive(cloth && !colourSelectorBox->AreClothColorsTheOriginals());
    if (!cloth) return;
    const int price = colourSelectorBox->GetInkingPrice();
    InkButton->kind = price > 0 ? ButtonKind::Buy : ButtonKind::Go;
    InkButton->text = price > 0 ? LocaleManager::getLiteral("_ui_apply_price", "price",
                                                            LocaleManager::formatMoney(float(price), 0))
                                : LocaleManager::getLiteral("_dye_for_free");
    SetTooDear(*InkButton, !CanPay(float(price)));
}

std::string UIInkingWorkSpace::Work() const {
    if (!colourSelectorBox->GetClothItem() || colourSelectorBox->AreClothColorsTheOriginals()) return {};
    return Join(colourSelectorBox->GetColors()[0], ' ', colourSelectorBox->GetColors()[1]);
}

// ---- Dyeing

void UIInkingWorkSpace::OnInkButton() {
    if (Tutorial::IsRunning()) {
        OnPurchaseAnswer(0, true);
        Tutorial::CompleteObjective(EObjective::ModaTintarRopa);
        return Out({});
    }
    const int price = colourSelectorBox->GetInkingPrice();
    UIController::instance->ShowConfirmPopup(
        LocaleManager::getLiteral("_confirm_moda_dye", "price", LocaleManager::formatMoney(float(price), 0)),
        LocaleManager::getLiteral("_aceptar"), LocaleManager::getLiteral("_cancel"),
        [self = Ref(this), price](bool accepted) {
            if (!self) return;
            self->OnPurchaseAnswer(price, accepted);
            self->Out({});
        });
}

void UIInkingWorkSpace::OnPurchaseAnswer(int inkingPrice, bool result) {
    const DAO::Cloth_item* const cloth = colourSelectorBox->GetClothItem();
    if (!result || !cloth) return;
    if (!CanPay(float(inkingPrice)))
        return UIController::instance->ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
    const auto& [color1, color2] = colourSelectorBox->GetColors();
    GoToWorkbench(ModaShopDAO::WorkshopType::dyeing, EPlayerStates::PS_DyeCloth);
    WorkshopJobs::OrderDye(*cloth, color1, color2, float(inkingPrice));
}
