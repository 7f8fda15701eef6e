#include "ui/fashion/closet/UIDresscodeInfoPanel.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Event.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/stories/EventDAO.h"

using namespace platform;

COMPONENT(UIDresscodeInfoPanel, styleContainer, colorsContainer, requiredStyleIcon, requiredStyleText,
          requiredColorText, requiredColorIcon, numStyleText, numColorText)

void UIDresscodeInfoPanel::Init(const DAO::Event* event, Clothes cloths) {
    myEvent_ = event && event->Drescode_number > 0 ? event : nullptr;
    GetObject().SetActive(myEvent_);
    if (!myEvent_) return;
    styleContainer->SetActive(event->Drescode_id_style > 0);
    if (const ModaStyle style{int(event->Drescode_id_style)}; event->Drescode_id_style > 0) {
        requiredStyleIcon->picture = ModaLibraryDAO::GetStyleIcon(style);
        requiredStyleText->text = ModaLibraryDAO::GetStyleName(style);
    }
    colorsContainer->SetActive(EventDAO::AsksForColor(*event));
    const ClothDAO::Color color = ClothDAO::GetColor(std::int64_t(event->Drescode_id_color));
    requiredColorIcon->fill = ClothDAO::GetFamilyColorEngine(*color);
    requiredColorText->text = LocaleManager::getLiteral(color->Color_family);
    UpdateCloths(std::move(cloths));
}

bool UIDresscodeInfoPanel::IsVisible() const {
    return GetObject().IsActiveSelf();
}

void UIDresscodeInfoPanel::UpdateCloths(Clothes cloths) {
    std::erase_if(cloths, [](const DAO::Cloth_item* item) { return !ClothDAO::IsGarment(*item); });
    currentCloths_ = std::move(cloths);
    UpdateDisplay();
}

void UIDresscodeInfoPanel::ShowCounts(const Clothes& outfit) {
    if (!myEvent_) return;
    UpdateNumText(*numStyleText, GetNumberClothsWithCorrectStyle(int(myEvent_->Drescode_id_style), outfit));
    UpdateNumText(*numColorText, GetNumberClothsWithCorrectColor(myEvent_->Drescode_id_color, outfit));
}

void UIDresscodeInfoPanel::UpdateNumText(Tag& tag, int count) const {
    const int needed = int(myEvent_->Drescode_number);
    tag.text = Join(std::min(count, needed), "/", needed);
    tag.kind = count >= needed ? TagKind::Good : TagKind::Warn;
    tag.icon = count >= needed ? "check" : "";
}

int UIDresscodeInfoPanel::GetNumberClothsWithCorrectStyle(int styleRequired, const Clothes& items) {
    return int(std::ranges::count_if(items, [&](const DAO::Cloth_item* item) {
        return int(ClothDAO::GetClothStyle1(*item)) == styleRequired;
    }));
}

int UIDresscodeInfoPanel::GetNumberClothsWithCorrectColor(std::int64_t colorRequired, const Clothes& items) {
    const std::string& wanted = ClothDAO::GetColor(colorRequired)->Name;
    return int(std::ranges::count_if(items, [&](const DAO::Cloth_item* item) {
        return ModaLibraryDAO::AreColorsFromSameFamily(ClothDAO::GetColor1_Owned(*item), wanted) ||
               ModaLibraryDAO::AreColorsFromSameFamily(ClothDAO::GetColor2_Owned(*item), wanted);
    }));
}
