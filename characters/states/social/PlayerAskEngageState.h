// Proposes marriage.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskEngageState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
