#include "characters/states/social/PlayerHugState.h"

#include "platform/core/Unbuilt.h"

void PlayerHugState::OnUpdate() {
    UNBUILT;
}
void PlayerHugState::OnEnterState() {
    UNBUILT;
}
void PlayerHugState::OnExitState() {
    UNBUILT;
}
