#include "ui/fashion/workshops/UIInkingWorkSpaceColourSelector.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ScrollView.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "ui/creation/UICCColorBox.h"
#include "ui/fashion/workshops/Requirement.h"

using namespace platform;

COMPONENT(UIInkingWorkSpaceColourSelector, clothName, colourButtons, colourImages, picker, anchorColours,
          colourItem)

void UIInkingWorkSpaceColourSelector::Awake() {
    for (std::size_t i = 0; i < colourButtons.size(); ++i)
        Listen(colourButtons[i]->clicked, [this, i] { OpenColourPickerPanel(int(i)); });
}

// ---- The garment

void UIInkingWorkSpaceColourSelector::Init(const DAO::Cloth_item& cloth, std::function<void()> onChange) {
    cloth_ = &cloth;
    onChange_ = std::move(onChange);
    const Colors soon = WorkshopJobs::ColoursSoon(cloth);
    baseColors_ = {CheckIfTheNewColourWasTheOriginal(0, soon[0]),
                   CheckIfTheNewColourWasTheOriginal(1, soon[1])};
    colors_ = baseColors_;
    picker->SetActive(false);
    GetObject().SetActive(true);
    clothName->text = LocaleManager::getLiteral(cloth.Title);
    ShowColours();
    FocusColours();
}

void UIInkingWorkSpaceColourSelector::FocusColours() {
    Focus::Set(colourButtons[0].Get());
}

void UIInkingWorkSpaceColourSelector::HideColourSelector() {
    cloth_ = nullptr;
    picker->SetActive(false);
    GetObject().SetActive(false);
}

const std::string& UIInkingWorkSpaceColourSelector::OwnColour(std::size_t i) const {
    return i == 0 ? cloth_->Color_1 : cloth_->Color_2;
}
const std::string& UIInkingWorkSpaceColourSelector::NameOfColour(std::size_t i) const {
    return colors_[i].empty() ? OwnColour(i) : colors_[i];
}
std::string UIInkingWorkSpaceColourSelector::CheckIfTheNewColourWasTheOriginal(
    std::size_t i, const std::string& colourName) const {
    return colourName == OwnColour(i) ? "" : colourName;
}

void UIInkingWorkSpaceColourSelector::ShowColours() {
    for (std::size_t i = 0; i < colourButtons.size(); ++i) {
        const bool isThere = std::int64_t(i) < cloth_->Num_editable_colors;
        colourButtons[i]->GetObject().SetActive(isThere);
        if (!isThere) continue;
        colourImages[i]->fill = ClothDAO::GetColorEngine(NameOfColour(i));
        colourButtons[i]->text = ClothDAO::GetColorName(NameOfColour(i));
        colourButtons[i]->kind = ButtonKind::Plain;
    }
}

// Adds up the prices of all the garment's colours that can be dyed, even if they stay the same. In the
// tutorial, dyeing is free.
int UIInkingWorkSpaceColourSelector::GetInkingPrice() const {
    if (Tutorial::IsRunning()) return 0;
    std::int64_t price = 0;
    for (std::size_t i = 0; i < colors_.size() && std::int64_t(i) < cloth_->Num_editable_colors; ++i)
        price += ClothDAO::GetDyeingColorPrice(NameOfColour(i));
    return int(price);
}

// ---- The dyes

bool UIInkingWorkSpaceColourSelector::IsPickerOpen() const {
    return cloth_ && picker->IsActiveSelf();
}

void UIInkingWorkSpaceColourSelector::OpenColourPickerPanel(int i) {
    if (IsPickerOpen() && colour_ == std::size_t(i)) return;
    colour_ = std::size_t(i);
    picker->SetActive(true);
    AddDyes();
}

void UIInkingWorkSpaceColourSelector::AddDyes() {
    for (const auto& old : anchorColours->GetObject().GetChildren()) {
        old->SetActive(false);
        old->Destroy();
    }
    anchorColours->ScrollTo(0);
    Control* first = nullptr;
    const auto add = [&](const DAO::Cloth_color& dye, std::string needs) {
        auto& box =
            World::Get().Instantiate(colourItem, &anchorColours->GetObject()).NeedComponent<UICCColorBox>();
        box.GetObject().name = dye.Name;
        box.Fill(dye.Name == NameOfColour(colour_), ClothDAO::GetColorEngine(dye.Name),
                 [this, name = dye.Name] { ChangeColour(name); });
        box.button->tooltip = ClothDAO::GetColorTip(dye.Name);
        if (!needs.empty()) box.Lock(std::move(needs));
        if (!first || dye.Name == NameOfColour(colour_)) first = box.button.Get();
    };
    const int level = ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::dyeing);
    for (const DAO::Cloth_color* dye : ModaShopDAO::FillDyeingColorsFromWorkshopLevelToLow(level, 0))
        add(*dye, "");
    for (const DAO::Cloth_color* dye : ModaShopDAO::FillDyeingColorsHigherThanWorkshopLevel(level, 0))
        add(*dye, RequiresWorkbench(dye->Workshop_dyeing_req));
    Focus::Set(first);
}

void UIInkingWorkSpaceColourSelector::ChangeColour(const std::string& name) {
    colors_[colour_] = CheckIfTheNewColourWasTheOriginal(colour_, name);
    ShowColours();
    if (onChange_) onChange_();
}

void UIInkingWorkSpaceColourSelector::HidePicker() {
    picker->SetActive(false);
    Focus::Set(colourButtons[colour_].Get());
}
