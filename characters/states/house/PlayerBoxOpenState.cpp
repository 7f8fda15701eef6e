#include "characters/states/house/PlayerBoxOpenState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"

using namespace platform;

STATE(PlayerBoxOpenState, PS_BoxOpen)

void PlayerBoxOpenState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = false;
    manager.AnimatorSetTrigger("box_open");
    manager.AnimatorSetTrigger("finish_box_open");
}

void PlayerBoxOpenState::OnUpdate() {
    if (const SceneObject* spot = GetSpot()) TurnTo(TurnTowards(spot->GetForward()), 15);
    hasBegun_ = hasBegun_ || manager.root_animator_player()->IsIn("anim_box_intro");
    if (!hasBegun_) return;
    // End the order once the parcel is unpacked, because nothing else does.
    if (IsBodyAtRest("idle") && !Engine::Get()->deliverySystem->isShowing)
        manager.EndAction(EPlayerActions::PA_BoxOpen);
    GoesOn(EPlayerActions::PA_BoxOpen);
}

void PlayerBoxOpenState::OnExitState() {
    BaseHouseState::OnExitState();
    manager.AnimatorResetTrigger("box_open");
    manager.AnimatorResetTrigger("finish_box_open");
}
