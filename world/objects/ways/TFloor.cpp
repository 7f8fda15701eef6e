#include "world/objects/ways/TFloor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TFloor, TActionObject)

void TFloor::Start() {
    UNBUILT;
}
