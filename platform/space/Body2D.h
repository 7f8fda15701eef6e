// Flat physics for arcade games, in the plane of x and y.
//     <Body2D kind="Dynamic" gravity="1"/>   <Collider2D shape="Circle" radius="0.2"/>
//     body.AddForce({0, 100});
// Components hear OnCollisionEnter2D and OnTriggerEnter2D with a Collision2D. A Collider2D without a Body2D
// on its object or above stands still.
#pragma once
#include <optional>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class b2Body;
class b2Fixture;

namespace platform {

class Body2D;
class Collider2D;

struct Collision2D {
    Ref<Collider2D> other;
    Ref<SceneObject> object;  // the other one
    struct Contact {
        vec2 point, normal;  // away from the other one
    };
    std::vector<Contact> contacts;  // none for triggers
};

class Body2D : public Component {
public:
    ENUM_IN_CLASS(Kind, int, Dynamic, Kinematic)  // moved by forces, or by its velocity alone

    Kind kind = Kind::Dynamic;
    float mass = 1;
    float gravity = 1;  // how much of Space2D::gravity pulls it
    float drag = 0;
    bool canTurn = true;

    void SetKind(Kind kind);
    void AddForce(vec2 force);  // for one physics step
    void SetVelocity(vec2 velocity);
    vec2 GetVelocity() const;
    void Changed();  // after changing another field at run time

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class World2D;
    b2Body* body_ = nullptr;
    vec2 velocity_{0};  // while it is switched off, and of a kinematic one
    std::uint32_t moves_ = 0;
};

class Collider2D : public Component {
public:
    ENUM_IN_CLASS(Shape, int, Box, Circle)

    Shape shape = Shape::Box;
    vec2 centre{0};
    vec2 size{1};        // of a box
    float radius = .5f;  // of a circle
    bool trigger = false;
    float bounce = 0, friction = .4f;

    void Changed();  // after changing a field at run time
    void OnEnable() override;
    void OnDisable() override;

private:
    friend class World2D;
    b2Fixture* fixture_ = nullptr;
    b2Body* ownBody_ = nullptr;  // without a Body2D
    std::uint32_t moves_ = 0;
};

namespace Space2D {

inline constexpr vec2 gravity{0, -9.81f};

}  // namespace Space2D
}  // namespace platform
