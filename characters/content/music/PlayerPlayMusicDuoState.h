// A duet. Whoever leads plays the video's instrument; the partner gets a copy of the second one.
#pragma once
#include "characters/content/music/BaseMusicState.h"

class PlayerPlayMusicDuoState : public BaseMusicState {
public:
    using BaseMusicState::BaseMusicState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
    void PassInstrument() override;

private:
    void DoItWithMe();  // brings the partner in
    bool AreReady() const;
    void Begin();
    void TakeCopy();
    void ShowOriginal();

    platform::Ref<PlayerStateManager> partner_;
    platform::Ref<TGenericInstrument> original_;  // of the partner's copy
    platform::Ref<TGenericInstrument> hidden_;    // the original, while nobody may see it
    bool leads_ = true, isInSeat_ = false;
};
