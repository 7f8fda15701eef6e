// The technician mends a computer.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerRepairState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnExitState() override;
    void OnEnterState() override;

private:
    bool hasBegun_ = false;
};
