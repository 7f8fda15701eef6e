// Plays an instrument: for a video, for fun, or in a band.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayMusicState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StopAnimation();
};
