#include "characters/states/phone/PlayerPhoneCallState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"

STATE(PlayerPhoneCallState, PS_PhoneCall)

void PlayerPhoneCallState::OnEnterState() {
    const EPlayerStates before = manager.previousStateEnum;
    if (before == EPlayerStates::PS_Idle || before == EPlayerStates::PS_Walk)
        manager.AnimatorSetTrigger("phone_in");
}
void PlayerPhoneCallState::OnUpdate() {
    const platform::Animator& body = *manager.root_animator_player();
    const platform::Animator::State shown = body.GetState();
    if (shown.IsTagged("in") || shown.IsTagged("out") || body.IsInTransition()) return;
    if (manager.currentAction != EPlayerActions::PA_PhoneCall) manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerPhoneCallState::OnExitState() {}
