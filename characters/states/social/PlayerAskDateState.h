// Asks somebody for a date.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskDateState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
