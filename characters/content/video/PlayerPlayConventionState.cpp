#include "characters/content/video/PlayerPlayConventionState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"

STATE(PlayerPlayConventionState, PS_PlayConvention)

void PlayerPlayConventionState::OnEnterState() {
    manager.AnimatorResetTrigger("idle");
    manager.AnimatorSetTrigger("toPlayConvention");
}
void PlayerPlayConventionState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_PlayConvention)
        manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerPlayConventionState::OnExitState() {
    const platform::Animator* const body = manager.root_animator_player();
    if (body && body->IsIn("anim_convention_play_idle")) manager.AnimatorSetTrigger("exitSubstate");
}
