#include "characters/camera/CameraControllers.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CameraControllers, mainCamera, closetCamera, PreviousCamera, ActiveCamera)

void CameraControllers::SetCamera(Camera cam, bool SetPrev) {
    UNBUILT;
}
void CameraControllers::SetMainCamera(bool setPrev) {
    UNBUILT;
}
CameraControllers::Camera CameraControllers::GetActiveCamera() const {
    return UNBUILT;
}
void CameraControllers::MoveCameraTo(Camera movingCamera, platform::vec3 destPosition,
                                     platform::vec3 destRotationEuler, float duration,
                                     std::function<void()> callback) {
    UNBUILT;
}
void CameraControllers::MoveCameraCallback() {
    UNBUILT;
}
bool CameraControllers::IsMovingCamera() const {
    return UNBUILT;
}
