// Lies down and sleeps until rested.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerUseBedState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
