// Sits in a cinema seat.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerButacaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
