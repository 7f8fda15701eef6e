// A webcam on a thing or on somebody: it films, and takes stills. A Camera beside it says what it sees.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Image;
class RenderTexture;
}  // namespace platform

class CameraWebCamRealtimeRT : public platform::Component {
public:
    void Setup();
    // After Setup: its picture is live from now on.
    std::shared_ptr<platform::RenderTexture> Film(platform::ivec2 size);
    platform::Routine CaptureCamIntoSprite(platform::Ref<platform::Image> targetImage);
    // A still, and all that is kept of the film, shows the upper middle of the picture: nearer to the faces.
    static constexpr float closeUp = .75f;
    platform::Ref<platform::Camera> GetEye() const { return childCam; }
    static platform::Ref<platform::Camera> eyeOnAir;  // of the one that films now
    void Release();
    void DestroyChildCam();

    void Awake() override;

private:
    platform::Ref<platform::Camera> childCam;  // takes the pictures
    std::shared_ptr<platform::RenderTexture> rendertext;
};
