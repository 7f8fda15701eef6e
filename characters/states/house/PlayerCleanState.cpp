#include "characters/states/house/PlayerCleanState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

STATE(PlayerCleanState, PS_Clean)

void PlayerCleanState::OnEnterState() {
    BaseHouseState::OnEnterState();
    const SceneObject* spot = GetSpot();
    const bool isLeft = spot && glm::dot(spot->GetForward(), manager.GetObject().GetRight()) < 0;
    dir_ = isLeft ? -1 : 1;
    manager.AnimatorSetTrigger(isLeft ? "clean_left" : "clean_right");
    if (manager.estropajo) manager.estropajo->SetActive(true);
}

void PlayerCleanState::OnUpdate() {
    if (const SceneObject* spot = GetSpot()) {
        PullTo(*spot, 10, 0);
        TurnTo(TurnTowards(spot->GetRight() * float(-dir_)), 10);
    }
    GoesOn(EPlayerActions::PA_Clean);
}

void PlayerCleanState::OnExitState() {
    BaseHouseState::OnExitState();
    manager.AnimatorResetTrigger("clean_left");
    manager.AnimatorResetTrigger("clean_right");
    if (manager.estropajo) manager.estropajo->SetActive(false);
}
