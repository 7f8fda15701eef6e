#include "simulation/video/studio/VideoClipsCameras.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(VideoClipsCameras, _quality, _emulatedCameras)

void VideoClipsCameras::MakeNewClip(OnClip callback) {
    UNBUILT;
}
VideoClipsCameras::Camera VideoClipsCameras::GetAvailableCamera(const std::vector<Camera>& camList) {
    return UNBUILT;
}
void VideoClipsCameras::CopyCameras(Camera from, Camera to) {
    UNBUILT;
}
platform::Routine VideoClipsCameras::MakingScreenshot(Camera cam, OnClip callback) {
    return UNBUILT;
}
void VideoClipsCameras::Start() {
    UNBUILT;
}
