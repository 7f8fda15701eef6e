// Kisses somebody as if nobody else were there.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerSuperKissState : public BasePlayerInteractionState {
public:
    using BasePlayerInteractionState::BasePlayerInteractionState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
