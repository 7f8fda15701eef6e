// The archer shoots at the computer.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerArrowShotState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool didEnter_ = false;  // the movement has begun
};
