// Poses for the photographers. The player is done after a few seconds; others go on until they have had
// enough.
#pragma once
#include "characters/machine/BasePlayerState.h"

class TPoseFor;

class PlayerPoseForPhotoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;
    void OnUpdate() override;
    void OnEnterState() override;

private:
    void GiveUp();
    void Finish();

    platform::Ref<TPoseFor> spot_;
    bool poses_ = false;
    float seconds_ = 0;
};
