#include "characters/states/visits/PlayerArrowShotState.h"

#include "platform/core/Unbuilt.h"

void PlayerArrowShotState::OnUpdate() {
    UNBUILT;
}
void PlayerArrowShotState::OnEnterState() {
    UNBUILT;
}
void PlayerArrowShotState::OnExitState() {
    UNBUILT;
}
