// The technician mends a computer.
#pragma once
#include "characters/states/house/BaseShortUseState.h"

class PlayerRepairState : public BaseShortUseState {
public:
    explicit PlayerRepairState(PlayerStateManager& manager);
    void OnExitState() override;

protected:
    platform::SceneObject* GetSpot() const override;
    void OnDone() override;
};
