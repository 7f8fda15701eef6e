// Shows as much of the room in every shape of window: in a narrow one it looks higher and lower instead.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}  // namespace platform

class CameraAspectFixer : public platform::Component {
public:
    float fov_16_9_MOBILE = 55, fov_16_10_MOBILE = 55, fov_IPAD = 55;
    float leastWidth = 0;                 // metres that a camera without perspective shows from side to side
    platform::Ref<platform::Camera> cam;  // none: its own
    int currentAspectRatio = 0;

    void OnEnable() override;
    void ShowWidth(float metres);

private:
    void Fit();
    float ownHeight_ = 0;
};
