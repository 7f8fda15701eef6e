#include "characters/states/house/PlayerStandThink.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

STATE(PlayerStandThink, PS_StandThink)

void PlayerStandThink::OnEnterState() {
    manager.AnimatorSetTrigger("stand_think");
    const BipedBones* bones = manager.GetBipedbones();
    if (!bones) return;
    goLlibreta_ = Props::Take("llibreta", bones->handBoneL, Props::notebook);
    goBoli_ = Props::Take("boli", bones->handBoneR, Props::pen);
}

void PlayerStandThink::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_StandThink)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("think_idle") && manager.vidstar &&
        manager.vidstar->nextAction == VidstarAction::Thinking)
        manager.vidstar->JumpState(VidstarAction::Thinking, manager);
}

void PlayerStandThink::OnExitState() {
    Props::GiveBack(goLlibreta_);
    Props::GiveBack(goBoli_);
}
