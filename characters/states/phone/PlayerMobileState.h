// Holds the phone and looks at its screen.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerMobileState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
