// Plays a handheld console at a convention.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayConventionState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
