#include "world/objects/ways/TFloor.h"

#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

COMPONENT_FROM(TFloor, TActionObject)

void TFloor::Start() {
    TActionObject::Start();
    SetName("action");
    myCollider = GetObject().GetComponent<platform::Collider>();
    if (myCollider) myCollider->trigger = false;
}
