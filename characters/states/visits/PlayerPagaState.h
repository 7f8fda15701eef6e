// The mother hands over the allowance. The player also waits here while she moves the monitor.
#pragma once
#include "characters/states/visits/BaseMomScene.h"

class PlayerPagaState : public BaseMomScene {
public:
    explicit PlayerPagaState(PlayerStateManager& manager);
};
