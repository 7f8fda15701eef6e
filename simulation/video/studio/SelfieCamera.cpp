#include "simulation/video/studio/SelfieCamera.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(SelfieCamera, photo)

void SelfieCamera::ActivateSelfie() {
    UNBUILT;
}
void SelfieCamera::DeactivateSelfie() {
    UNBUILT;
}
void SelfieCamera::TakePhoto() {
    UNBUILT;
}
bool SelfieCamera::IsActive() const {
    return UNBUILT;
}
void SelfieCamera::CameraRotate(float delta, float deltaInc) {
    UNBUILT;
}
void SelfieCamera::Start() {
    UNBUILT;
}
platform::Routine SelfieCamera::cTakeSelfie() {
    return UNBUILT;
}
