#include "ui/input/OnEnableReset.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/GamepadGUIController.h"

COMPONENT(OnEnableReset)

void OnEnableReset::OnEnable() {
    CallLater(0, [] {
        if (GamepadGUIController::instance) GamepadGUIController::instance->ResetPanel();
    });
}
