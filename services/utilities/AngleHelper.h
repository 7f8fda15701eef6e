// Angles from 0 to 360.
#pragma once

struct AngleHelper {
    static float NormalizeAngle(float angle);
};
