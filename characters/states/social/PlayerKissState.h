// Kisses somebody.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerKissState : public BasePlayerInteractionState {
public:
    explicit PlayerKissState(PlayerStateManager& manager);
};
