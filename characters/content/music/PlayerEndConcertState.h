// The last chord: the band takes its applause, until somebody ends it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerEndConcertState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
    void OnUpdate() override {}
    void OnExitState() override;
};
