#include "characters/states/visits/PlayerCongratulateState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerCongratulateState, PS_Congratulate)

PlayerCongratulateState::PlayerCongratulateState(PlayerStateManager& manager)
    : BaseMomScene(manager,
                   {EPlayerStates::PS_Congratulate, "congratulate", "congratulate", "congratulate"}) {}
