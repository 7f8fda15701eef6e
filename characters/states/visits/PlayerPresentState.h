// The mother introduces herself.
#pragma once
#include "characters/states/visits/BaseMomScene.h"

class PlayerPresentState : public BaseMomScene {
public:
    explicit PlayerPresentState(PlayerStateManager& manager);
};
