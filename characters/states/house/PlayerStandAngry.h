// Waits, annoyed, for what a video still needs.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerStandAngry : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
};
