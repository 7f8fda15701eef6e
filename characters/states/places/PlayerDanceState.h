// Dances alone, at a party or in the disco.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerDanceState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool IsOnItsSpot() const;
    float facing_ = 0;  // degrees
};
