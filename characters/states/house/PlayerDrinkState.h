// Stands with a drink and sips now and then.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerDrinkState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;

private:
    float untilStart_ = 0;  // seconds: not everybody lifts the glass at once
    float untilSip_ = 0;    // game days
    bool started_ = false;
};
