// Listens to a concert, and shows how good it is.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerConcertPublicState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StopAnimation();
};
