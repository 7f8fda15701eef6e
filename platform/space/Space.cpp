/*
 * Answers which colliders a ray meets, using Bullet's ray test. Cast and CastAll turn the ray into
 * two end points, let Filtered leave out unwanted colliders during the test, and turn Bullet's
 * results into RayHits with ToHit. Cast gives the nearest hit; CastAll gives one hit per collider,
 * sorted by distance.
 */
#include "platform/space/Space.h"

#include <btBulletCollisionCommon.h>

#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "platform/space/ColliderBody.h"
#include "platform/space/ColliderSet.h"

namespace platform::Space {
namespace {

bool Counts(const Collider& collider, unsigned layers, bool triggersToo) {
    return (Layers::Mask(collider.GetObject().layer) & layers) && (triggersToo || !collider.trigger);
}

template <class Callback>
class Filtered : public Callback {  // ignores colliders of other layers, and triggers unless wanted
public:
    Filtered(const btVector3& from, const btVector3& to, unsigned layers, bool triggersToo)
        : Callback(from, to), layers_(layers), triggersToo_(triggersToo) {}
    // Bullet asks this before it tests the exact shape, so a collider left out here can't hide one
    // behind it. It replaces Bullet's own group and mask check.
    bool needsCollision(btBroadphaseProxy* proxy) const override {
        const Collider& collider = ColliderSet::Of(*static_cast<btCollisionObject*>(proxy->m_clientObject));
        return collider.meetsRays && Counts(collider, layers_, triggersToo_);
    }

private:
    unsigned layers_;
    bool triggersToo_;
};

RayHit ToHit(const btCollisionObject& object, const btVector3& point, const btVector3& normal,
             float distance) {
    Collider& collider = ColliderSet::Of(object);
    return {&collider, &collider.GetObject(), FromBullet(point), FromBullet(normal), distance};
}

}  // namespace

// The direction can have any length except zero, which can't be normalized. Bullet reports how far
// along the ray the hit is as a fraction: .25 of a ray of 1000 is a distance of 250.
std::optional<RayHit> Cast(Ray ray, float distance, unsigned layers, bool triggersToo) {
    const vec3 way = glm::normalize(ray.direction) * distance;
    const btVector3 from = ToBullet(ray.from), to = ToBullet(ray.from + way);
    Filtered<btCollisionWorld::ClosestRayResultCallback> result(from, to, layers, triggersToo);
    ColliderSet::Get().Fresh().rayTest(from, to, result);
    if (!result.hasHit()) return {};
    return ToHit(*result.m_collisionObject, result.m_hitPointWorld, result.m_hitNormalWorld,
                 result.m_closestHitFraction * distance);
}

std::vector<RayHit> CastAll(Ray ray, float distance, unsigned layers, bool triggersToo) {
    const vec3 way = glm::normalize(ray.direction) * distance;
    const btVector3 from = ToBullet(ray.from), to = ToBullet(ray.from + way);
    Filtered<btCollisionWorld::AllHitsRayResultCallback> result(from, to, layers, triggersToo);
    ColliderSet::Get().Fresh().rayTest(from, to, result);
    std::vector<RayHit> hits;
    // Bullet keeps these arrays in step: index i means the same hit in each.
    for (int i = 0; i < result.m_collisionObjects.size(); ++i)
        hits.push_back(ToHit(*result.m_collisionObjects[i], result.m_hitPointWorld[i],
                             result.m_hitNormalWorld[i], result.m_hitFractions[i] * distance));
    // Bullet reports hits in the order it comes across them. Sorting has to come before the loop
    // below, so that the first hit kept of a collider is its nearest.
    std::sort(hits.begin(), hits.end(),
              [](const RayHit& a, const RayHit& b) { return a.distance < b.distance; });
    // Keep only the first hit of each collider, because a ray can hit several triangles of one mesh.
    std::vector<RayHit> once;
    for (const RayHit& hit : hits)
        if (std::none_of(once.begin(), once.end(),
                         [&](const RayHit& other) { return other.collider == hit.collider; }))
            once.push_back(hit);
    return once;
}

}  // namespace platform::Space
