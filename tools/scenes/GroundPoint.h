// The point of the ground (y = 0) under a place of the screen, for cameras and people that are moved over it.
#pragma once
#include "platform/core/Math.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"

inline platform::vec3 GroundPoint(platform::vec2 pixel) {
    const platform::Camera* const eye = platform::Camera::Main();
    const platform::Ray ray = eye ? eye->ScreenToRay(pixel) : platform::Ray{};
    const float distance = std::abs(ray.direction.y) > 1e-6f ? -ray.from.y / ray.direction.y : -1;
    return distance > 0 ? ray.At(distance) : platform::vec3(0, 1, 0);
}
