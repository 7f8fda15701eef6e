// Plays an arcade machine.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerRecreativaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
