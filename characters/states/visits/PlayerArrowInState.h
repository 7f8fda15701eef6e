// The archer climbs in through the window.
#pragma once
#include "characters/states/visits/BaseArrowState.h"

class PlayerArrowInState : public BaseArrowState {
public:
    explicit PlayerArrowInState(PlayerStateManager& manager);

    void OnUpdate() override;
};
