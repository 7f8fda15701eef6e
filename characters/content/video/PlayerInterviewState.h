// Sits at the interview set of a convention.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerInterviewState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
