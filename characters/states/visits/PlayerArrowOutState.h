// The archer climbs out again.
#pragma once
#include "characters/states/visits/BaseArrowState.h"

class PlayerArrowOutState : public BaseArrowState {
public:
    explicit PlayerArrowOutState(PlayerStateManager& manager);

    void OnUpdate() override;
};
