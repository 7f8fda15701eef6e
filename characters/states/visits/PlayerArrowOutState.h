// The archer climbs out again.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerArrowOutState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool didEnter_ = false;  // the movement has begun
};
