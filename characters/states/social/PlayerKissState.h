// Kisses somebody.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerKissState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
