// From where the camera of the house looks: round a point on the floor.
#pragma once
#include "platform/core/Math.h"

struct CameraView {
    platform::vec3 center;
    float heading, steepness, distance;  // degrees, degrees, metres
};
