#pragma once
#include "platform/core/Math.h"

struct GameHelper {
    // A point that one can walk to, at that distance from the center, as far behind it as possible.
    static bool GetNavMeshPositionAnywhereInRadius(platform::vec3 center, float radius,
                                                   platform::vec3& result);
};
