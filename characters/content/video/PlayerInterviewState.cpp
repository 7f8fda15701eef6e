#include "characters/content/video/PlayerInterviewState.h"

#include "platform/core/Unbuilt.h"

void PlayerInterviewState::OnUpdate() {
    UNBUILT;
}
void PlayerInterviewState::OnEnterState() {
    UNBUILT;
}
void PlayerInterviewState::OnExitState() {
    UNBUILT;
}
