#include "services/utilities/AngleHelper.h"

float AngleHelper::NormalizeAngle(float angle) {
    if (angle >= 0 && angle <= 360) return angle;
    const float rest = std::fmod(angle, 360.f);
    if (angle > 360) return rest == 0 ? 360 : rest;
    return rest < 0 ? rest + 360 : rest;
}
platform::vec3 AngleHelper::NormalizeAngles(platform::vec3 angles) {
    return {NormalizeAngle(angles.x), NormalizeAngle(angles.y), NormalizeAngle(angles.z)};
}
platform::quat AngleHelper::NormalizeQuaternion(platform::quat rot) {
    return platform::TurnFromDegrees(NormalizeAngles(platform::DegreesFromTurn(rot)));
}
