// The mother is proud.
#pragma once
#include "characters/states/visits/BaseMomScene.h"

class PlayerCongratulateState : public BaseMomScene {
public:
    explicit PlayerCongratulateState(PlayerStateManager& manager);
};
