#include "characters/states/places/PlayerDanceState.h"

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"

using namespace platform;
using enum EPlayerStates;

STATE(PlayerDanceState, PS_Dance)

static constexpr float onTheSpot = .2f;  // metres

bool PlayerDanceState::IsOnItsSpot() const {
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    if (!order || order->targetPosition == vec3(0)) return true;
    return glm::distance(manager.GetObject().GetPosition(), order->targetPosition) < onTheSpot;
}

void PlayerDanceState::OnEnterState() {
    if (!IsOnItsSpot()) return manager.ChangeState(PS_Idle);
    manager.AnimatorSetBool("hasDrink", manager.hasDrink);
    manager.AnimatorSetTrigger(Random::Shared().Range(0, 2) ? "dance_disco" : "dance_light");
    facing_ = float(Random::Shared().Range(0, 360));
}

void PlayerDanceState::OnUpdate() {
    TurnTo(TurnFromDegrees({0, facing_, 0}), 5);
    if (!IsBodyAtRest("dance") || !manager.currentOrderQueue) return;
    const EPlayerStates wanted = manager.currentOrderQueue->wantedState;
    const EPlayerActions action = manager.currentAction;
    const bool dances = action == EPlayerActions::PA_Dance || action == EPlayerActions::PA_DanceFloor;
    if (wanted == PS_StandThink || wanted == PS_StandAngry || !dances || !IsOnItsSpot())
        manager.ChangeState(PS_Idle);
}

void PlayerDanceState::OnExitState() {}
