// Asks somebody to be a couple.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskRelationState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
