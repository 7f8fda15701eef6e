// Interviews somebody for a video.
#pragma once
#include "characters/content/video/Webcam.h"
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerRecordInterview : public BasePlayerInteractionState {
public:
    explicit PlayerRecordInterview(PlayerStateManager& manager);

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool shouldInterview_ = false;
    Webcam webcam_;  // looks at who is asked
};
