/*
 * Keeps bodies and colliders in World2D while they are enabled. A change at run time takes the
 * component out and adds it again, and velocity_ carries a body's motion across the gap.
 */
#include "platform/space/Body2D.h"

#include "platform/scene/ComponentType.h"
#include "platform/space/World2D.h"

namespace platform {

COMPONENT(Body2D, kind, mass, gravity, drag, canTurn)
COMPONENT(Collider2D, shape, centre, size, radius, trigger, bounce, friction)

void Body2D::OnEnable() {
    World2D::Get().Add(*this);
}
void Body2D::OnDisable() {
    // Comes before Remove, as it reads the velocity from body_.
    velocity_ = GetVelocity();
    World2D::Get().Remove(*this);
}

void Body2D::Changed() {
    if (!body_) return;
    OnDisable();
    OnEnable();
}

void Body2D::SetKind(Kind next) {
    if (next == kind) return;
    // Done while kind is still the old one: a body that becomes kinematic starts at rest, not with
    // a velocity_ left from earlier.
    if (next == Kind::Kinematic) SetVelocity({0, 0});
    kind = next;
    Changed();
}

void Body2D::AddForce(vec2 force) {
    if (body_ && kind == Kind::Dynamic) body_->ApplyForceToCenter({force.x, force.y}, true);
}
void Body2D::SetVelocity(vec2 velocity) {
    velocity_ = velocity;
    if (body_) body_->SetLinearVelocity({velocity.x, velocity.y});
}
vec2 Body2D::GetVelocity() const {
    if (!body_ || kind == Kind::Kinematic) return velocity_;
    return {body_->GetLinearVelocity().x, body_->GetLinearVelocity().y};
}

void Collider2D::OnEnable() {
    World2D::Get().Add(*this);
}
void Collider2D::OnDisable() {
    World2D::Get().Remove(*this);
}
void Collider2D::Changed() {
    if (!IsActive()) return;
    World2D::Get().Remove(*this);
    World2D::Get().Add(*this);
}

}  // namespace platform
