// Records a game at the computer by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerComputerPlayAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
