// Records a game at the computer by oneself.
#pragma once
#include "characters/content/video/BaseAutoVideoState.h"

class PlayerComputerPlayAutoState : public BaseAutoVideoState {
public:
    explicit PlayerComputerPlayAutoState(PlayerStateManager& manager)
        : BaseAutoVideoState(manager, {EPlayerActions::PA_ComputerPlayAuto, "play_pc", "playing_pc"}) {}
};
