#include "ui/fashion/closet/UIDresscodeInfoPanel.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIDresscodeInfoPanel)

void UIDresscodeInfoPanel::Init(DAO::Event* event, const Clothes* cloths) {
    UNBUILT;
}
void UIDresscodeInfoPanel::InitDisabled() {
    UNBUILT;
}
bool UIDresscodeInfoPanel::IsVisible() const {
    return UNBUILT;
}
void UIDresscodeInfoPanel::UpdateCloths(const Clothes& cloths) {
    UNBUILT;
}
void UIDresscodeInfoPanel::UpdateDisplay() {
    UNBUILT;
}
void UIDresscodeInfoPanel::PreviewCloths(const Clothes& items) {
    UNBUILT;
}
int UIDresscodeInfoPanel::GetNumberClothsWithCorrectStyle(int styleRequired, const Clothes& items) const {
    return UNBUILT;
}
int UIDresscodeInfoPanel::GetNumberClothsWithCorrectColor(std::int64_t colorRequired,
                                                          const Clothes& items) const {
    return UNBUILT;
}
void UIDresscodeInfoPanel::UpdateNumText(platform::Ref<platform::Label> text, int currentValue) {
    UNBUILT;
}
