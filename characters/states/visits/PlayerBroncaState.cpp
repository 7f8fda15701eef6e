#include "characters/states/visits/PlayerBroncaState.h"

#include "characters/machine/StateTable.h"
#include "simulation/engine/Engine.h"

STATE(PlayerBroncaState, PS_Bronca)

PlayerBroncaState::PlayerBroncaState(PlayerStateManager& manager)
    : BaseMomScene(manager, {EPlayerStates::PS_Bronca, "bronca", "humiliated", "bronca", false}) {}

void PlayerBroncaState::OnEnterState() {
    BaseMomScene::OnEnterState();
    timeToExit = .0125f;
}

bool PlayerBroncaState::IsOver() {
    timeToExit -= Engine::Get()->delta_time;
    return timeToExit <= 0;
}
