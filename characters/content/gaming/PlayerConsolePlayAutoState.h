// Records a game on the console by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerConsolePlayAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
