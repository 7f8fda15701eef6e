// Comes in through the door.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerEnterHouseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void UpdateSpeed();
    void MakeWalk();
};
