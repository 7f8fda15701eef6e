// Takes still pictures of a minigame for the clips of its video.
#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Picture;
class RenderTexture;
}  // namespace platform

class VideoClipsCameras : public platform::Component {
public:
    using Camera = platform::Ref<platform::Camera>;
    using OnClip = std::function<void(std::shared_ptr<platform::Picture>)>;
    ENUM_IN_CLASS(EDepth, int, NO_DEPTH = 0, AT_LEAST_16_BITS = 16, AT_LEAST_24_BITS = 24)

    virtual void MakeNewClip(OnClip callback);
    virtual Camera GetAvailableCamera(const std::vector<Camera>& camList);
    virtual void CopyCameras(Camera from, Camera to);
    virtual platform::Routine MakingScreenshot(Camera cam, OnClip callback);

    platform::vec2 _quality{256, 128};
    std::vector<Camera> _emulatedCameras;  // places to film from, instead of its own
    void Start() override;

private:
    std::vector<Camera> _camerasList;
    std::shared_ptr<platform::RenderTexture> _render;
    int _camDeactiveIndex = 0;
};
