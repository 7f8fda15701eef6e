#include "ui/fashion/workshops/UIInkingWorkSpaceItemColour.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIInkingWorkSpaceItemColour)

void UIInkingWorkSpaceItemColour::Init(UIInkingWorkSpaceColourPicker& parent, const DAO::Cloth_color& colorBD,
                                       bool isColorAvailable) {
    UNBUILT;
}
void UIInkingWorkSpaceItemColour::DefaultScreen() {
    UNBUILT;
}
void UIInkingWorkSpaceItemColour::SetDyeColour() {
    UNBUILT;
}
void UIInkingWorkSpaceItemColour::ChosenColor() {
    UNBUILT;
}
void UIInkingWorkSpaceItemColour::ShowRequireInfo() {
    UNBUILT;
}
platform::Routine UIInkingWorkSpaceItemColour::HideRequireInfo() {
    UNBUILT;
    co_return;
}
void UIInkingWorkSpaceItemColour::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIInkingWorkSpaceItemColour::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
