// Leaves a photocall, or goes up to it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerExitPhotocallState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
};
