// While the player records, the view belongs to the webcam.
#pragma once
#include "characters/camera/CutThings.h"
#include "platform/core/Ref.h"

class CameraWebCamRealtimeRT;
class PlayerStateManager;

namespace platform {
class Camera;
}

class Webcam {
public:
    // Every frame: it takes over once, and only for a video that the player makes by hand.
    void Show(const PlayerStateManager& star, const platform::Ref<CameraWebCamRealtimeRT>& camera);
    void ShowAhead(const PlayerStateManager& star, const platform::Ref<CameraWebCamRealtimeRT>& camera);
    void Hide();

private:
    bool isShown_ = false;
    platform::Ref<platform::Camera> eye_;
    CutThings machines_;  // whose backs would fill the picture
};
