// Walks to where the order is carried out, and hands over to the state that it wants.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerWalkingState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void SetWalkAnimation();
    void UpdateSpeed();  // of the feet, as fast as the game runs
    void CompleteWalk();
};
