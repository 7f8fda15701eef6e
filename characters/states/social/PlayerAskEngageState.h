// Proposes marriage.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskEngageState : public BasePlayerInteractionState {
public:
    explicit PlayerAskEngageState(PlayerStateManager& manager);

    void OnUpdate() override;
};
