// Wipes a piece of furniture, standing beside it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerCleanState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
