#include "minigames/restaurant/CursorController.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CursorController)

void CursorController::OnEnable() {
    UNBUILT;
}
void CursorController::OnDisable() {
    UNBUILT;
}
void CursorController::Update() {
    UNBUILT;
}
