// Plays on a handheld console, or records it.
#pragma once
#include "characters/content/gaming/BaseGamingState.h"

class PlayerUsePortableState : public BaseGamingState {
public:
    explicit PlayerUsePortableState(PlayerStateManager& manager)
        : BaseGamingState(manager, {EPlayerActions::PA_UsePortable, "portable_in", "idle_portable"}) {}
};
