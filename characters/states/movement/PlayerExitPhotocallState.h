// Leaves a photocall or the photo studio, or goes up to the carpet.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerExitPhotocallState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
};
