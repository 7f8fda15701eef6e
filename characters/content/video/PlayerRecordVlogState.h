// Talks to a camera, wherever one stands.
#pragma once
#include "characters/content/video/Webcam.h"
#include "characters/machine/BasePlayerState.h"

class PlayerRecordVlogState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    Webcam webcam_;
};
