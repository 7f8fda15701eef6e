#include "characters/states/house/PlayerRepairState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

STATE(PlayerRepairState, PS_Repair)

void PlayerRepairState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = false;
    manager.AnimatorSetTrigger("repair");
}

void PlayerRepairState::OnUpdate() {
    BasePlayerState::OnUpdate();
    auto* computer = dynamic_cast<TComputer*>(tObject.Get());
    if (!GoesOn(EPlayerActions::PA_Repair)) return;
    if (computer && computer->trStartRepair) PullTo(*computer->trStartRepair, 10, 10);
    hasBegun_ = hasBegun_ || manager.root_animator_player()->IsIn("anim_technician_repair");
    if (!hasBegun_ || !IsBodyAtRest("idle")) return;
    if (computer) computer->Repair();
    manager.currentAction = EPlayerActions::PA_None;
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerRepairState::OnExitState() {
    BaseHouseState::OnExitState();
    manager.AnimatorResetTrigger("repair");
    Tutorial::CompleteObjective(EObjective::Reparar3);
}
