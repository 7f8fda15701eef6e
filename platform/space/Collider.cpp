#include "platform/space/Collider.h"

#include "platform/scene/ComponentType.h"
#include "platform/space/ColliderBody.h"
#include "platform/space/ColliderSet.h"

namespace platform {

COMPONENT(Collider, shape, centre, size, radius, height, trigger, blocksWay)

Collider::Collider() : body_(std::make_unique<ColliderBody>()) {}
Collider::~Collider() {
    if (IsActive()) ColliderSet::Get().Remove(*this);  // still active only if the program ends
}

void Collider::OnEnable() {
    ColliderSet::Get().Add(*this);
}
void Collider::OnDisable() {
    ColliderSet::Get().Remove(*this);
}

void Collider::Changed() {
    if (!IsActive()) return;
    ColliderSet::Get().Remove(*this);
    ColliderSet::Get().Add(*this);
}

Box Collider::GetBox() const {
    if (IsActive()) ColliderSet::Get().Fresh();
    btVector3 low, high;
    if (!body_->shape) body_->MakeShape(*this);
    body_->Place(*this);
    body_->shape->getAabb(body_->object.getWorldTransform(), low, high);
    return {FromBullet(low), FromBullet(high)};
}

}  // namespace platform
