// Asks somebody to be a couple.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskRelationState : public BasePlayerInteractionState {
public:
    explicit PlayerAskRelationState(PlayerStateManager& manager);

    void OnUpdate() override;
};
