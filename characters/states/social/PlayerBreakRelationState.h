// Breaks up, whatever the other one says.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerBreakRelationState : public BasePlayerInteractionState {
public:
    explicit PlayerBreakRelationState(PlayerStateManager& manager);

    void OnUpdate() override;
};
