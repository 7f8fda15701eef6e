// The archer climbs in through the window.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerArrowInState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool didEnter_ = false;  // the movement has begun
};
