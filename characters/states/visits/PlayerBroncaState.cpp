#include "characters/states/visits/PlayerBroncaState.h"

#include <algorithm>

#include "characters/machine/StateTable.h"
#include "platform/core/Time.h"
#include "simulation/engine/Engine.h"

STATE(PlayerBroncaState, PS_Bronca)

PlayerBroncaState::PlayerBroncaState(PlayerStateManager& manager)
    : BaseMomScene(manager, {EPlayerStates::PS_Bronca, "bronca", "humiliated", "bronca", false}) {}

void PlayerBroncaState::OnEnterState() {
    BaseMomScene::OnEnterState();
    timeToExit = .0125f;
}

bool PlayerBroncaState::IsOver() {
    // The clock hardly moves before an evening out. Then count the seconds as on a usual day.
    const float days = Engine::Get()->delta_time;
    const float usualDays = platform::Time::Delta() / Engine::seconds_per_day_default();
    if (days > 0) timeToExit -= std::max(days, usualDays);
    return timeToExit <= 0;
}
