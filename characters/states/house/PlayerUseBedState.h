// Lies down and sleeps until rested.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerUseBedState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void Leave();
    bool hasBed_ = false, liesDown_ = false;
};
