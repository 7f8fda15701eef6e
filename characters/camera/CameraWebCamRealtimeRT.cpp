#include "characters/camera/CameraWebCamRealtimeRT.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CameraWebCamRealtimeRT)

void CameraWebCamRealtimeRT::Setup() {
    UNBUILT;
}
platform::Routine CameraWebCamRealtimeRT::CaptureCamIntoSprite(platform::Ref<platform::Image> targetImage) {
    return UNBUILT;
}
void CameraWebCamRealtimeRT::Release() {
    UNBUILT;
}
void CameraWebCamRealtimeRT::DestroyChildCam() {
    UNBUILT;
}
