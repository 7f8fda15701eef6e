// A Collider as Bullet sees it, and its triangles as a mesh of the floor needs them.
#pragma once
#include <btBulletCollisionCommon.h>

#include <memory>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {

class Collider;

inline btVector3 ToBullet(vec3 v) {
    return {v.x, v.y, v.z};
}
inline vec3 FromBullet(const btVector3& v) {
    return {v.x(), v.y(), v.z()};
}

struct ColliderBody {
    btCollisionObject object;
    std::unique_ptr<btCollisionShape> shape;
    std::unique_ptr<btStridingMeshInterface> triangles;  // of a Mesh
    std::vector<vec3> points;
    std::vector<int> corners;
    vec3 centre{0};  // of the shape, as the object sees it
    vec3 scale{1};   // that the shape was made with
    std::uint32_t moves = 0;
    std::vector<Ref<Collider>> inside;  // of a trigger

    void MakeShape(const Collider& collider);
    void Place(const Collider& collider);
};

}  // namespace platform
