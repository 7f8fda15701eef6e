#include "tools/scenes/CameraFacing.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(CameraFacing)

void CameraFacing::Awake() {
    cameraToLookAt = Camera::Main();
}
void CameraFacing::Update() {
    if (!cameraToLookAt) return;
    const vec3 eye = cameraToLookAt->GetObject().GetPosition();
    GetObject().LookAt({eye.x, GetObject().GetPosition().y, eye.z});
}
