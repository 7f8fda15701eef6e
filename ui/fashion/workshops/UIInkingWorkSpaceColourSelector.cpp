#include "ui/fashion/workshops/UIInkingWorkSpaceColourSelector.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIInkingWorkSpaceColourSelector)

void UIInkingWorkSpaceColourSelector::Init(UIInkingWorkSpace& parent, DAO::Cloth_item& cloth,
                                           DAO::Cloth_owned& clothOwned) {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::DefaultScreen() {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::SetClothPointersToNull() {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::SetLockButton(bool locked, platform::Ref<platform::Button> button,
                                                    platform::Ref<platform::SceneObject> lockingPannel) {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::OpenColourPickerPanel(int i) {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::ChangeColour(const DAO::Cloth_color& colorDB) {
    UNBUILT;
}
std::string UIInkingWorkSpaceColourSelector::CheckIfTheNewColourWasTheOriginal(
    const std::string& colourName) const {
    return UNBUILT;
}
bool UIInkingWorkSpaceColourSelector::AreClothColorsTheOriginals() const {
    return UNBUILT;
}
int UIInkingWorkSpaceColourSelector::GetInkingPrice() const {
    return UNBUILT;
}
void UIInkingWorkSpaceColourSelector::ResetCloth() {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::HideColourSelector() {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::ResetCursor() {
    UNBUILT;
}
void UIInkingWorkSpaceColourSelector::ApplyInkingToCloth() {
    UNBUILT;
}
