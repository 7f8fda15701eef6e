// The last chord: the band takes its applause.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerEndConcertState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StopAnimation();
};
