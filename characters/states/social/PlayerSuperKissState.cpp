#include "characters/states/social/PlayerSuperKissState.h"

#include "platform/core/Unbuilt.h"

void PlayerSuperKissState::OnUpdate() {
    UNBUILT;
}
void PlayerSuperKissState::OnEnterState() {
    UNBUILT;
}
void PlayerSuperKissState::OnExitState() {
    UNBUILT;
}
