// Shows as much of the room on every shape of screen.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}  // namespace platform

class CameraAspectFixer : public platform::Component {
public:
    float fov_16_9_MOBILE = 55, fov_16_10_MOBILE = 55, fov_IPAD = 55;
    platform::Ref<platform::Camera> cam;  // none: its own
    int currentAspectRatio = 0;

    void OnEnable() override;
};
