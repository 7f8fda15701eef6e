// Wipes a piece of furniture, standing beside it.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerCleanState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    int dir_ = 1;  // the thing is: -1 to the left, 1 to the right
};
