// Flirts.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerFlirtState : public BasePlayerInteractionState {
public:
    explicit PlayerFlirtState(PlayerStateManager& manager);
};
