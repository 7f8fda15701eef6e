// Reads at the bookshelf, for a course or for an exam. One person at a time.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerStudyState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void StepBack();
    bool reads_ = false;
};
