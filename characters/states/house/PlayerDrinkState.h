// Stands with a drink and sips now and then.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerDrinkState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
