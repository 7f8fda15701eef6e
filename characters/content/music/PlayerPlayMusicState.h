// Plays an instrument: for a video, for fun, or in a band.
#pragma once
#include "characters/content/music/BaseMusicState.h"

class PlayerPlayMusicState : public BaseMusicState {
public:
    using BaseMusicState::BaseMusicState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    bool GivesWay();
    void Begin();
};
