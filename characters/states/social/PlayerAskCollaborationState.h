// Offers somebody a contract.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskCollaborationState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
