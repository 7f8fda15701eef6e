#include "characters/states/house/PlayerRepairState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "services/interface/Tutorial.h"
#include "world/objects/computer/TComputer.h"

STATE(PlayerRepairState, PS_Repair)

PlayerRepairState::PlayerRepairState(PlayerStateManager& manager)
    : BaseShortUseState(manager, {EPlayerActions::PA_Repair, "repair", "anim_technician_repair"}) {}

platform::SceneObject* PlayerRepairState::GetSpot() const {
    const auto* computer = dynamic_cast<const TComputer*>(tObject.Get());
    return computer ? computer->trStartRepair.Get() : nullptr;
}

void PlayerRepairState::OnDone() {
    if (auto* computer = dynamic_cast<TComputer*>(tObject.Get())) computer->Repair();
}

void PlayerRepairState::OnExitState() {
    BaseShortUseState::OnExitState();
    Tutorial::CompleteObjective(EObjective::Reparar3);
}
