#include "characters/states/house/BaseShortUseState.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"

void BaseShortUseState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = false;
    manager.AnimatorSetTrigger(movement_.trigger);
}

void BaseShortUseState::OnUpdate() {
    if (!GoesOn(movement_.action)) return;
    if (const platform::SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    hasBegun_ = hasBegun_ || manager.root_animator_player()->IsIn(movement_.state);
    if (!hasBegun_ || !IsBodyAtRest("idle")) return;
    OnDone();
    manager.EndAction(movement_.action);
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void BaseShortUseState::OnExitState() {
    BaseHouseState::OnExitState();
    manager.AnimatorResetTrigger(movement_.trigger);
}
