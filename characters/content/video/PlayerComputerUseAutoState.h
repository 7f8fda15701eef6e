// Edits a video by oneself at the computer.
#pragma once
#include "characters/content/video/BaseAutoVideoState.h"

class PlayerComputerUseAutoState : public BaseAutoVideoState {
public:
    explicit PlayerComputerUseAutoState(PlayerStateManager& manager)
        : BaseAutoVideoState(manager, {EPlayerActions::PA_ComputerUseAuto, "sit", "sit_idle", true}) {}
};
