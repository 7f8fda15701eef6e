// Records a game on the console.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerConsoleUseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
