// Plays on a tablet, or records it.
#pragma once
#include "characters/content/gaming/BaseGamingState.h"

class PlayerUseTabletState : public BaseGamingState {
public:
    explicit PlayerUseTabletState(PlayerStateManager& manager)
        : BaseGamingState(manager, {EPlayerActions::PA_UseTablet, "tablet_in", "playing_tablet"}) {}
};
