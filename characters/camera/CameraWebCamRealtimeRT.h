// A webcam on a thing or on somebody: takes small still pictures. A Camera beside it says what it sees.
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
    std::shared_ptr<platform::RenderTexture> Film();  // after Setup: its picture is live from now on
    platform::Ref<platform::Camera> GetEye() const { return childCam; }
    void Release();
    void DestroyChildCam();

    void Awake() override;

private:
    platform::Ref<platform::Camera> childCam;  // takes the pictures
    std::shared_ptr<platform::RenderTexture> rendertext;
};
