#include "characters/states/social/PlayerAskCollaborationState.h"

#include "platform/core/Unbuilt.h"

void PlayerAskCollaborationState::OnUpdate() {
    UNBUILT;
}
void PlayerAskCollaborationState::OnEnterState() {
    UNBUILT;
}
void PlayerAskCollaborationState::OnExitState() {
    UNBUILT;
}
