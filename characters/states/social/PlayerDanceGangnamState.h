// Dances with somebody.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerDanceGangnamState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
    void StartAnimation(PlayerStateManager& character) override;
};
