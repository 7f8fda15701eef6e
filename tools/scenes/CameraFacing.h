// Turns to the camera, but stays upright.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}

class CameraFacing : public platform::Component {
public:
    void Awake() override;
    void Update() override;

private:
    platform::Ref<platform::Camera> cameraToLookAt;
};
