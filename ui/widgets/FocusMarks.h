// Marks that appear on a control while the pointer is over it.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class Switch;
}  // namespace platform

// Expects a Switch on the same object; without one, neither mark is shown.
class UIToggleExtension : public platform::Component {
public:
    // The first is shown while the switch is on, the second while the pointer rests on a switch
    // that is off.
    platform::Ref<platform::SceneObject> selectedGo, focusGo;
    platform::Switch* ThisToggle();
    // Returns nothing: it updates the marks from the switch, and runs again whenever the switch
    // reports a change.
    void isSelected();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;

private:
    // Empty until ThisToggle has found the switch, so use that method instead of reading this
    // field.
    platform::Ref<platform::Switch> _toggle;
    platform::Subscription switched_;
};
class UIDropdownExtension : public platform::Component {
public:
    // Shown on every enter, whether or not the drop-down can be used.
    platform::Ref<platform::SceneObject> focusGo;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
class UIInputFieldExtension : public platform::Component {
public:
    platform::Ref<platform::SceneObject> alt1GO;
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
