// Offers somebody a contract.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskCollaborationState : public BasePlayerInteractionState {
public:
    explicit PlayerAskCollaborationState(PlayerStateManager& manager);

    void OnUpdate() override;
};
