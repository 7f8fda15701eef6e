// Plays on the console, or records it.
#pragma once
#include "characters/content/gaming/BaseGamingState.h"

class PlayerConsoleUseState : public BaseGamingState {
public:
    explicit PlayerConsoleUseState(PlayerStateManager& manager)
        : BaseGamingState(manager, {EPlayerActions::PA_UseConsole, "playin", "playing_console"}) {}
};
