// Plays the guitar.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerGuitarUseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
