// Gives an object a shape that rays and triggers meet.
//     <Collider shape="Box" size="1 2 1" centre="0 1 0"/>     without a size: the box around its model
//     <Collider shape="Capsule" radius="0.2" height="1.6" centre="0 0.8 0"/>     stands upright
//     <Collider shape="Mesh"/>                                the triangles of its model, exact and still
//     cheap
// A trigger lets everything through, and its components hear OnTriggerEnter, Stay and Exit.
// Pointer events reach any object with a Collider that is no trigger.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

struct ColliderBody;

class Collider : public Component {
public:
    ENUM_IN_CLASS(Shape, int, Box, Ball, Capsule, Mesh)

    Shape shape = Shape::Box;
    vec3 centre{0};
    vec3 size{0};        // of a box
    float radius = .5f;  // of a ball or a capsule
    float height = 2;    // of a capsule, with its round ends
    bool trigger = false;
    bool blocksWay = true;  // people walk around it; not for what moves by itself, like a door's leaf
    bool meetsRays = true;  // false: it is still in the way, or a floor, but can't be pointed at

    Collider();
    ~Collider() override;
    void Changed();      // after changing a field at run time
    Box GetBox() const;  // around it, in the world
    const ColliderBody& GetBody() const { return *body_; }

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class ColliderSet;
    std::unique_ptr<ColliderBody> body_;
};

}  // namespace platform
