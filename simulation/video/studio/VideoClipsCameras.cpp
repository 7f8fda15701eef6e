/*
 * Takes still pictures with the cameras below its object, which stay disabled and draw only on
 * request. MakeNewClip chooses a camera and starts MakingScreenshot, which draws into the one
 * shared render texture, reads it back and hands the picture to the callback a frame later. If
 * emulated cameras are set, the first own camera films from their places.
 */
#include "simulation/video/studio/VideoClipsCameras.h"

#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/render/Gpu.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(VideoClipsCameras, _quality, _emulatedCameras)

void VideoClipsCameras::Start() {
    for (platform::Camera* camera : GetObject().FindComponents<platform::Camera>())
        _camerasList.emplace_back(camera);
    if (_camerasList.empty()) {
        LogWarning("No child camera can be found inside of ", Path());
        return SetEnabled(false);
    }
    // All cameras share this target, so a picture has to be read before another camera draws.
    _render = std::make_shared<RenderTexture>(ivec2(_quality));
    for (const Camera& camera : _camerasList) {
        camera->target = _render;
        camera->SetEnabled(false);  // cameras draw only when a picture is taken
    }
}

void VideoClipsCameras::MakeNewClip(OnClip callback) {
    const bool isEmulated = !_emulatedCameras.empty() && !_camerasList.empty();
    // Without a camera no routine starts, and the callback isn't called.
    if (const Camera camera = isEmulated ? _camerasList.front() : GetAvailableCamera(_camerasList))
        StartRoutine(MakingScreenshot(camera, std::move(callback)));
}

// Returns the first active camera. If no camera is active, each call returns the next one of the list.
VideoClipsCameras::Camera VideoClipsCameras::GetAvailableCamera(const std::vector<Camera>& camList) {
    if (camList.empty()) {
        LogWarning("Camera list is no valid: empty list");
        return {};
    }
    const auto on =
        std::ranges::find_if(camList, [](const Camera& camera) { return camera && camera->IsActive(); });
    // With three inactive cameras the calls give 0, 1, 2, 0. The counter is shared by the own and
    // the emulated list.
    return on != camList.end() ? *on : camList[std::size_t(_camDeactiveIndex++) % camList.size()];
}

void VideoClipsCameras::CopyCameras(Camera from, Camera to) {
    if (!from || !to) return;
    to->GetObject().SetPosition(from->GetObject().GetPosition());
    to->GetObject().SetTurn(from->GetObject().GetTurn());
    to->fieldOfView = from->fieldOfView;
    to->nearest = from->nearest;
    to->farthest = from->farthest;
    to->SetLayers(from->GetLayers());
}

Routine VideoClipsCameras::MakingScreenshot(Camera cam, OnClip callback) {
    // The place is copied before drawing, so the picture shows the view of the emulated camera at
    // this moment.
    if (!_emulatedCameras.empty()) CopyCameras(GetAvailableCamera(_emulatedCameras), cam);
    // Made beforehand, so the callback gets a picture of the right size even if the graphics card
    // isn't ready.
    auto picture = std::make_shared<Picture>(ivec2(_quality));
    if (Gpu::IsReady()) {
        cam->Draw();
        cam->Refresh();
        *picture = _render->Read();
    }
    co_await NextFrame();
    if (callback) callback(std::move(picture));
}
