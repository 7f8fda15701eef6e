// Questions about what is where. Layers are masks, see Layers.h.
//     if (auto hit = Space::Cast({from, direction})) Use(hit->object);
//     for (const RayHit& hit : Space::CastAll(camera.ScreenToRay(pointer))) ...     the nearest first
#pragma once
#include <optional>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Layers.h"

namespace platform {

class Collider;
class SceneObject;

struct RayHit {
    Collider* collider = nullptr;
    SceneObject* object = nullptr;  // of the collider
    vec3 point{0}, normal{0, 1, 0};
    float distance = 0;
};

namespace Space {

std::optional<RayHit> Cast(Ray ray, float distance = 1000, unsigned layers = Layers::All,
                           bool triggersToo = false);
std::vector<RayHit> CastAll(Ray ray, float distance = 1000, unsigned layers = Layers::All,
                            bool triggersToo = false);

}  // namespace Space
}  // namespace platform
