#include "world/objects/furniture/TBoxGift.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TBoxGift, TActionObject)

void TBoxGift::Start() {
    UNBUILT;
}
void TBoxGift::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TBoxGift::OnActionClicked(int) {
    UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TBoxGift::GetCameraWebcamController() const {
    return UNBUILT;
}
