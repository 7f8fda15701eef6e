// Poses for the photographers.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPoseForPhotoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
