// The archer shoots at the computer.
#pragma once
#include "characters/states/visits/BaseArrowState.h"

class PlayerArrowShotState : public BaseArrowState {
public:
    explicit PlayerArrowShotState(PlayerStateManager& manager);

    void OnUpdate() override;
};
