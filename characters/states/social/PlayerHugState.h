// Hugs somebody.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerHugState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
