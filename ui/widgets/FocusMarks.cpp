#include "ui/widgets/FocusMarks.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Switch.h"

COMPONENT(UIToggleExtension, selectedGo, focusGo)
COMPONENT(UIDropdownExtension, focusGo)
COMPONENT(UIInputFieldExtension, alt1GO)

platform::Switch* UIToggleExtension::ThisToggle() {
    return UNBUILT;
}
void UIToggleExtension::isSelected() {
    UNBUILT;
}
void UIToggleExtension::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIToggleExtension::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDropdownExtension::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDropdownExtension::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
void UIInputFieldExtension::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIInputFieldExtension::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
