// Kisses somebody as if nobody else were there.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerSuperKissState : public BasePlayerInteractionState {
public:
    explicit PlayerSuperKissState(PlayerStateManager& manager);
};
