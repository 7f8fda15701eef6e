// Hugs somebody.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerHugState : public BasePlayerInteractionState {
public:
    explicit PlayerHugState(PlayerStateManager& manager);
};
