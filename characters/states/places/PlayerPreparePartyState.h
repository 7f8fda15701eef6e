// Invites everybody to a party at home.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPreparePartyState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
