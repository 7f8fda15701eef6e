#include "characters/content/video/PlayerPlayConventionState.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayConventionState::OnUpdate() {
    UNBUILT;
}
void PlayerPlayConventionState::OnEnterState() {
    UNBUILT;
}
void PlayerPlayConventionState::OnExitState() {
    UNBUILT;
}
