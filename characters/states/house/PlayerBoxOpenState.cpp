#include "characters/states/house/PlayerBoxOpenState.h"

#include "platform/core/Unbuilt.h"

void PlayerBoxOpenState::OnUpdate() {
    UNBUILT;
}
void PlayerBoxOpenState::OnEnterState() {
    UNBUILT;
}
void PlayerBoxOpenState::OnExitState() {
    UNBUILT;
}
