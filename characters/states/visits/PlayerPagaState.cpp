#include "characters/states/visits/PlayerPagaState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerPagaState, PS_Paga)

PlayerPagaState::PlayerPagaState(PlayerStateManager& manager)
    : BaseMomScene(manager, {EPlayerStates::PS_Paga, "paga", "paga", "paga"}) {}
