#include "ui/input/PanelInItem.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/GamepadGUIController.h"

COMPONENT(PanelInItem)

void PanelInItem::OnEnable() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->StartPanel(&GetObject());
}
void PanelInItem::OnDisable() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(&GetObject());
}
