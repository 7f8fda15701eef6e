#include "characters/states/house/PlayerUseBedState.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Settling.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TObject.h"

using namespace platform;

STATE(PlayerUseBedState, PS_BedUse)

namespace {

constexpr float facesTheBed = 1;  // degrees

}  // namespace

void PlayerUseBedState::OnEnterState() {
    BaseHouseState::OnEnterState();
    liesDown_ = false;
    hasBed_ = tObject && !tObject->isBeingUsed;
    if (hasBed_) tObject->isBeingUsed = true;
    Tutorial::CancelPostTutorial(PostTutorial::Dormir);
}

void PlayerUseBedState::OnUpdate() {
    const SceneObject* stand = GetSpot();
    const bool rests = manager.currentAction == EPlayerActions::PA_UseBed && stand;
    if (!liesDown_) {
        if (!rests || !hasBed_) return Leave();  // cancelled, or there is no free bed
        PullTo(*stand, 5, 10);
        const float facing = DegreesFromTurn(TurnTowards(manager.GetObject().GetForward())).y;
        const float wanted = DegreesFromTurn(TurnTowards(stand->GetForward())).y;
        if (std::abs(std::remainder(facing - wanted, 360.f)) > facesTheBed) return;
        liesDown_ = true;
        if (manager.customizer) manager.customizer->TakeOffHat(true);
        return manager.AnimatorSetTrigger("gosleep");
    }
    if (!stand) return Leave();
    const SceneObject* place = tObject->GetObject().Find("lie");
    const bool isInBed =
        Settle(manager, Spot::Of(*stand), Spot::Of(place ? *place : *stand), "gosleep", "wakeup");
    if (rests) {
        if (!manager.isFriend && IsBodyAtRest("sleep")) Commit(VidstarAction::Resting);
        return;
    }
    if (!isInBed) return Leave();
    if (IsBodyAtRest("sleep")) manager.AnimatorSetTrigger("idle");  // the person gets up first
}

void PlayerUseBedState::Leave() {
    // If the person can't use the bed, for example because somebody else is in it, cancel the order to sleep.
    if (manager.currentAction == EPlayerActions::PA_UseBed) manager.CancelCurrentAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerUseBedState::OnExitState() {
    if (const SceneObject* stand = GetSpot(); stand && liesDown_)
        manager.GetObject().SetPosition(stand->GetPosition());
    if (manager.customizer) manager.customizer->TakeOffHat(false);
    if (hasBed_ && tObject) tObject->isBeingUsed = false;
    BaseHouseState::OnExitState();
    if (manager.vidstar && manager.vidstar->action() == VidstarAction::Resting)
        manager.vidstar->setAction(VidstarAction::Idle);
    Tutorial::CompleteObjective(EObjective::Dormir2);
}
