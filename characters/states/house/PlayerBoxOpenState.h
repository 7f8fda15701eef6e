// Opens the parcel at the door.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerBoxOpenState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool hasBegun_ = false;
};
