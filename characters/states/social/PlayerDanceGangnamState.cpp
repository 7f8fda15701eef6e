#include "characters/states/social/PlayerDanceGangnamState.h"

#include "platform/core/Unbuilt.h"

void PlayerDanceGangnamState::OnUpdate() {
    UNBUILT;
}
void PlayerDanceGangnamState::OnEnterState() {
    UNBUILT;
}
void PlayerDanceGangnamState::OnExitState() {
    UNBUILT;
}
void PlayerDanceGangnamState::StartAnimation(PlayerStateManager&) {
    UNBUILT;
}
