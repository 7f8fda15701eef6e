/*
 * Shows and hides marks as the pointer enters and leaves a toggle, a drop-down or an input field.
 * The toggle also has a mark for being on, which follows its Switch through a subscription.
 */
#include "ui/widgets/FocusMarks.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Switch.h"

using namespace platform;

COMPONENT(UIToggleExtension, selectedGo, focusGo)
COMPONENT(UIDropdownExtension, focusGo)
COMPONENT(UIInputFieldExtension, alt1GO)

Switch* UIToggleExtension::ThisToggle() {
    // Finds the Switch and subscribes to it in one go, at first use. Until isSelected or
    // OnPointerEnter has run once, the marks don't follow the switch.
    if (!_toggle) {
        _toggle = GetObject().GetComponent<Switch>();
        if (_toggle) switched_ = _toggle->switched.Subscribe([this](bool) { isSelected(); });
    }
    return _toggle.Get();
}
void UIToggleExtension::isSelected() {
    const Switch* const toggle = ThisToggle();
    // A switch that is turned on under the pointer loses its hover mark at once, without waiting
    // for the pointer to leave.
    if (toggle && toggle->on) Show(focusGo, false);
    Show(selectedGo, toggle && toggle->on);
}
void UIToggleExtension::OnPointerEnter(PointerEvent&) {
    const Switch* const toggle = ThisToggle();
    // Only a switch that is off and can be pressed gets the hover mark.
    Show(focusGo, toggle && !toggle->on && toggle->interactable);
}
void UIToggleExtension::OnPointerExit(PointerEvent&) {
    Show(focusGo, false);
}

void UIDropdownExtension::OnPointerEnter(PointerEvent&) {
    Show(focusGo, true);
}
void UIDropdownExtension::OnPointerExit(PointerEvent&) {
    Show(focusGo, false);
}

void UIInputFieldExtension::OnPointerEnter(PointerEvent&) {
    Show(alt1GO, true);
}
void UIInputFieldExtension::OnPointerExit(PointerEvent&) {
    Show(alt1GO, false);
}
