// A visitor of a fair tries a game. The gamepad belongs to the movement, and goes with it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayConventionState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
};
