#include "characters/states/phone/PlayerSelfieState.h"

#include "platform/core/Unbuilt.h"

void PlayerSelfieState::OnUpdate() {
    UNBUILT;
}
void PlayerSelfieState::OnEnterState() {
    UNBUILT;
}
void PlayerSelfieState::OnExitState() {
    UNBUILT;
}
