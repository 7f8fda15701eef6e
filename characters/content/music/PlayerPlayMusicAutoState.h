// Records a music video by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayMusicAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StopAnimation();
};
