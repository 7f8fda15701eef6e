/*
 * Wraps an angle by its remainder: 750 gives 30, -90 gives 270.
 */
#include "services/utilities/AngleHelper.h"

#include <cmath>

float AngleHelper::NormalizeAngle(float angle) {
    if (angle >= 0 && angle <= 360) return angle;
    const float rest = std::fmod(angle, 360.f);
    // Full turns above stay 360: 720 doesn't become 0.
    if (angle > 360) return rest == 0 ? 360 : rest;
    return rest < 0 ? rest + 360 : rest;
}
