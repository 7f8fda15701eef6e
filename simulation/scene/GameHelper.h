#pragma once
#include "platform/core/Math.h"

namespace platform {
class SceneObject;
}
class PlayerStateManager;

struct GameHelper {
    // A point that one can walk to, at that distance from the center, as far behind it as possible.
    static bool GetNavMeshPositionAnywhereInRadius(platform::vec3 center, float radius,
                                                   platform::vec3& result);
    static void PutAt(PlayerStateManager& body, const platform::SceneObject& place);  // at once
};
