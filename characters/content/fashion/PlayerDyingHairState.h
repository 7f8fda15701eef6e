// Dyes hair.
#pragma once
#include "characters/content/fashion/BaseDyeingState.h"

class PlayerDyingHairState : public BaseDyeingState {
public:
    using BaseDyeingState::BaseDyeingState;

    void OnEnterState() override;

protected:
    float* TimeOfJob() override;
    void ApplyJob() override;
    void DeleteJob() override;
};
