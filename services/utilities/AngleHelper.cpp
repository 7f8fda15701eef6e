#include "services/utilities/AngleHelper.h"

#include "platform/core/Unbuilt.h"

float AngleHelper::NormalizeAngle(float angle) {
    return UNBUILT;
}
platform::vec3 AngleHelper::NormalizeAngles(platform::vec3 angles) {
    return UNBUILT;
}
platform::quat AngleHelper::NormalizeQuaternion(platform::quat rot) {
    return UNBUILT;
}
