#include "characters/states/house/PlayerStudyState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/people/behaviours/AI_Base.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TObject.h"

using namespace platform;

STATE(PlayerStudyState, PS_Study)

void PlayerStudyState::StepBack() {
    if (manager.IsMainPlayer()) {
        manager.PauseCurrentAction();
        return manager.ChangeState(EPlayerStates::PS_Idle);
    }
    manager.CancelCurrentAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
    if (auto* behaviour = dynamic_cast<AI_Colaborator*>(manager.currentAI.Get())) behaviour->forceMove = true;
}

void PlayerStudyState::OnEnterState() {
    reads_ = !HouseRules::FindReader(&manager);
    BaseHouseState::OnEnterState();
    if (!reads_) return StepBack();
    if (tObject) tObject->isBeingUsed = true;
    manager.AnimatorSetTrigger("study_in");
    Tutorial::CompleteObjective(EObjective::Estudiar);
}

void PlayerStudyState::OnUpdate() {
    if (const SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    if (!GoesOn(EPlayerActions::PA_Study) || !IsBodyAtRest("study")) return;
    Commit(VidstarAction::Studying);
    Commit(VidstarAction::Coursing);
}

void PlayerStudyState::OnExitState() {
    BaseHouseState::OnExitState();
    if (!reads_) return;
    if (tObject) tObject->isBeingUsed = false;
    if (!manager.IsMainPlayer()) manager.CancelCurrentAction();
}
