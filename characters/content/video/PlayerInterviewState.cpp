#include "characters/content/video/PlayerInterviewState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"

STATE(PlayerInterviewState, PS_InterviewConvention)

void PlayerInterviewState::OnEnterState() {
    if (manager.chrMoveto) manager.chrMoveto->Disable();
    manager.AnimatorResetTrigger("idle");
    manager.AnimatorSetTrigger("toInterview");
    manager.AnimatorSetTrigger(manager.playerIsActive ? "interview_sit_active" : "interview_sit_passive");
}
