#include "characters/states/visits/PlayerPresentState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerPresentState, PS_Present)

PlayerPresentState::PlayerPresentState(PlayerStateManager& manager)
    : BaseMomScene(manager, {EPlayerStates::PS_Present, "present", "present", "present"}) {}
