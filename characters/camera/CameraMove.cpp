#include "characters/camera/CameraMove.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(CameraMove, target, canMoveCamera, canMovePlayer, canRotate, canScroll, xSpeedRotationSensitivity,
          ySpeedRotationSensitivity, xMinLimitRotation, xMaxLimitRotation, yMinLimitRotation,
          yMaxLimitRotation, currentDistance, distanceMin, distanceMax, limitMode, center, moveRadius, xMin,
          xMax, zMin, zMax, isStartingValues, startingX, startingY)

platform::Ref<CameraMove> CameraMove::instance;

void CameraMove::MoveTowardsNewCenter(platform::vec3 _pos, float _angle, bool _sameRotation,
                                      float _zoom_percent, float _speed) {
    UNBUILT;
}
void CameraMove::FollowPlayerStep() {
    UNBUILT;
}
void CameraMove::CanMoveAndClick(bool active) {
    UNBUILT;
}
void CameraMove::CanMoveCamera(bool active) {
    UNBUILT;
}
bool CameraMove::getmousePick() const {
    return UNBUILT;
}
bool CameraMove::CanDetectInput() const {
    return UNBUILT;
}
platform::vec3 CameraMove::Clamp(platform::vec3 newTarget) const {
    return UNBUILT;
}
float CameraMove::Angle(platform::vec2 pos1, platform::vec2 pos2) {
    return UNBUILT;
}
float CameraMove::NormalizeAngle(float angle) {
    return UNBUILT;
}
float CameraMove::ClampAngle(float angle, float min, float max) {
    return UNBUILT;
}
void CameraMove::Awake() {
    UNBUILT;
}
void CameraMove::Start() {
    UNBUILT;
}
void CameraMove::OnEnable() {
    UNBUILT;
}
void CameraMove::OnDisable() {
    UNBUILT;
}
void CameraMove::LateUpdate() {
    UNBUILT;
}
