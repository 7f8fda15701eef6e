#include "ui/input/PanelInItem.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/GamepadGUIController.h"

COMPONENT(PanelInItem)

void PanelInItem::OnEnable() {
    GamepadGUIController::Open(*this);
}
void PanelInItem::OnDisable() {
    GamepadGUIController::Close(*this);
}
