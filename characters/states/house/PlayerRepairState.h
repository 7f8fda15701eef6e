// The technician mends a computer.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerRepairState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
