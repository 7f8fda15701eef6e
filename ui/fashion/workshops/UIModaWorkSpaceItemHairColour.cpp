#include "ui/fashion/workshops/UIModaWorkSpaceItemHairColour.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIModaWorkSpaceItemHairColour)

std::int64_t UIModaWorkSpaceItemHairColour::GetColorId() const {
    return UNBUILT;
}
void UIModaWorkSpaceItemHairColour::Init(UIModaSetHairStyleColourPicker& manager,
                                         const DAO::Cloth_color& colour, bool isAvailable,
                                         std::string requirement) {
    UNBUILT;
}
void UIModaWorkSpaceItemHairColour::SetDefaultValues() {
    UNBUILT;
}
void UIModaWorkSpaceItemHairColour::OnChosenColor() {
    UNBUILT;
}
platform::Routine UIModaWorkSpaceItemHairColour::HidingRequireInfo() {
    UNBUILT;
    co_return;
}
void UIModaWorkSpaceItemHairColour::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIModaWorkSpaceItemHairColour::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
