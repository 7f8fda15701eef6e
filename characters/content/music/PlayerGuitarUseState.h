// Plays a guitar that is a thing of the house, and none of the music room's instruments.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerGuitarUseState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
};
