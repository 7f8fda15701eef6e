// A duet. Whoever leads plays the video's instrument; the partner gets a copy of the second one.
#pragma once
#include "characters/content/music/BaseMusicState.h"

class PlayerPlayMusicDuoState : public BaseMusicState {
public:
    using BaseMusicState::BaseMusicState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    void DoItWithMe();  // brings the partner in
    bool AreReady() const;
    void Begin(const platform::SceneObject& spot);
    void TakeCopy();

    platform::Ref<PlayerStateManager> partner_;
    bool leads_ = true;
};
