#include "ui/input/FirstSelected.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/GamepadGUIController.h"

COMPONENT(FirstSelected, IsValid)

void FirstSelected::OnEnable() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->ResetCursor();
}
