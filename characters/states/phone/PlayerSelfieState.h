// Takes a selfie.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerSelfieState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
