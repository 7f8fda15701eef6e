// Edits a video by oneself at the computer.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerComputerUseAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    bool CheckTechHealth();
};
