#include "world/objects/ways/StairsTrigger.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/ways/TStairs.h"

COMPONENT(StairsTrigger, isUp, stairs)

void StairsTrigger::OnTriggerExit(platform::Collider&) {
    UNBUILT;
}
