#include "characters/states/social/PlayerBreakCollaboratorState.h"

#include "platform/core/Unbuilt.h"

void PlayerBreakCollaboratorState::OnUpdate() {
    UNBUILT;
}
void PlayerBreakCollaboratorState::OnEnterState() {
    UNBUILT;
}
void PlayerBreakCollaboratorState::OnExitState() {
    UNBUILT;
}
