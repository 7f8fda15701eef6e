// Dyes a garment.
#pragma once
#include "characters/content/fashion/BaseDyeingState.h"

class PlayerDyeingClothState : public BaseDyeingState {
public:
    using BaseDyeingState::BaseDyeingState;

protected:
    float* TimeOfJob() override;
    void ApplyJob() override;
    void DeleteJob() override;
};
