// Angles from 0 to 360.
#pragma once
#include "platform/core/Math.h"

struct AngleHelper {
    static float NormalizeAngle(float angle);
    static platform::vec3 NormalizeAngles(platform::vec3 angles);
    static platform::quat NormalizeQuaternion(platform::quat rot);
};
