#include "tools/scenes/CameraOrbit.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(CameraOrbit, anchor, speed)

void CameraOrbit::OnCameraRotate(float rx, float ry) {
    UNBUILT;
}
platform::vec3 CameraOrbit::getHitPoint(platform::vec3 pos) const {
    return UNBUILT;
}
void CameraOrbit::OnEnable() {
    UNBUILT;
}
void CameraOrbit::OnDisable() {
    UNBUILT;
}
void CameraOrbit::Start() {
    UNBUILT;
}
void CameraOrbit::Update() {
    UNBUILT;
}
