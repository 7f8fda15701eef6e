#include "simulation/engine/GameHelper.h"

#include "platform/core/Unbuilt.h"

bool GameHelper::GetNavMeshPositionAnywhereInRadius(platform::vec3 center, float radius,
                                                    platform::vec3& result) {
    return UNBUILT;
}
