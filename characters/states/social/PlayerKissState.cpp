#include "characters/states/social/PlayerKissState.h"

#include "platform/core/Unbuilt.h"

void PlayerKissState::OnUpdate() {
    UNBUILT;
}
void PlayerKissState::OnEnterState() {
    UNBUILT;
}
void PlayerKissState::OnExitState() {
    UNBUILT;
}
