// Two play at the computer.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayPcDuo : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void DoItWithMe();  // brings the partner in
    bool CheckTechHealth();
};
