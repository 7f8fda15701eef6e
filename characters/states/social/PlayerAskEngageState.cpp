#include "characters/states/social/PlayerAskEngageState.h"

#include "platform/core/Unbuilt.h"

void PlayerAskEngageState::OnUpdate() {
    UNBUILT;
}
void PlayerAskEngageState::OnEnterState() {
    UNBUILT;
}
void PlayerAskEngageState::OnExitState() {
    UNBUILT;
}
