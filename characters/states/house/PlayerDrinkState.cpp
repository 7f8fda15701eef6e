#include "characters/states/house/PlayerDrinkState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "simulation/engine/Engine.h"

using namespace platform;

STATE(PlayerDrinkState, PS_Drink)

namespace {

float TimeToSip() {
    return Random::Shared().Range(.003f, .02f);
}

}  // namespace

void PlayerDrinkState::OnEnterState() {
    started_ = false;
    untilStart_ = Random::Shared().Range(0.f, 2.f);
}

void PlayerDrinkState::OnUpdate() {
    if (!started_) {
        untilStart_ -= Time::Delta();
        if (untilStart_ >= 0) return;
        started_ = true;
        untilSip_ = TimeToSip();
        manager.AnimatorSetTrigger("drinkIdle");
    }
    if (!IsBodyAtRest("drinkIdle")) return;
    if (manager.currentAction != EPlayerActions::PA_RelaxDrink)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    untilSip_ -= Engine::Get()->delta_time;
    if (untilSip_ > 0) return;
    untilSip_ = TimeToSip();
    manager.AnimatorSetTrigger("drink");
}
