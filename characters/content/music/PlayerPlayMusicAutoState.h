// Records a music video without the player's help.
#pragma once
#include "characters/content/music/BaseMusicState.h"

class PlayerPlayMusicAutoState : public BaseMusicState {
public:
    using BaseMusicState::BaseMusicState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
};
