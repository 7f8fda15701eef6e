#include "characters/states/social/PlayerAskRelationState.h"

#include "platform/core/Unbuilt.h"

void PlayerAskRelationState::OnUpdate() {
    UNBUILT;
}
void PlayerAskRelationState::OnEnterState() {
    UNBUILT;
}
void PlayerAskRelationState::OnExitState() {
    UNBUILT;
}
