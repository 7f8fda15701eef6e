#include "characters/content/video/BaseWritingState.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"

void BaseWritingState::OnEnterState() {
    BaseHouseState::OnEnterState();
    manager.AnimatorSetTrigger("stand_think");
    goLlibreta = Props::Take("llibreta", manager.GetBipedbones()->handBoneL, Props::notebook);
    goBoli = Props::Take("boli", manager.GetBipedbones()->handBoneR, Props::pen);
}

void BaseWritingState::OnUpdate() {
    if (manager.currentAction != action_) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("think_idle")) Commit(work_);
}

void BaseWritingState::OnExitState() {
    BaseHouseState::OnExitState();
    Props::GiveBack(goLlibreta);
    Props::GiveBack(goBoli);
}
