// Stands, and begins the current order: goes there, or does it at once.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/states/movement/StandingAbout.h"

class PlayerIdleState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void LookAt(const PlayerStateManager& other) { standing_.LookAt(manager, other); }

private:
    void CheckCurrentAction();

    StandingAbout standing_;
};
