// Holds the phone and looks at it, while it is open and nothing else is to be done.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerMobileState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    static void EnterIfIdle(PlayerStateManager& character);

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
