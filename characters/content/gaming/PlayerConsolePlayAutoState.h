// Records a game on the console by oneself.
#pragma once
#include "characters/content/video/BaseAutoVideoState.h"

class PlayerConsolePlayAutoState : public BaseAutoVideoState {
public:
    explicit PlayerConsolePlayAutoState(PlayerStateManager& manager)
        : BaseAutoVideoState(manager, {EPlayerActions::PA_ConsolePlayAuto, "playin", "playing_console"}) {}
};
