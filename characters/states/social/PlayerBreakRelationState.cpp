#include "characters/states/social/PlayerBreakRelationState.h"

#include "platform/core/Unbuilt.h"

void PlayerBreakRelationState::OnUpdate() {
    UNBUILT;
}
void PlayerBreakRelationState::OnEnterState() {
    UNBUILT;
}
void PlayerBreakRelationState::OnExitState() {
    UNBUILT;
}
