// Writes a song.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerCreateMusicState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
