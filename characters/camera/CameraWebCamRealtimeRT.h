// A webcam on a thing or on somebody: takes small still pictures.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Image;
class RenderTexture;
}  // namespace platform

class CameraWebCamRealtimeRT : public platform::Component {
public:
    void Setup();
    platform::Routine CaptureCamIntoSprite(platform::Ref<platform::Image> targetImage);
    void Release();
    void DestroyChildCam();

private:
    platform::Ref<platform::Camera> childCam;
    std::shared_ptr<platform::RenderTexture> rendertext;
};
