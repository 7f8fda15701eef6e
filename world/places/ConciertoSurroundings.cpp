#include "world/places/ConciertoSurroundings.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ConciertoSurroundings)

void ConciertoSurroundings::InitChanges() {
    UNBUILT;
}
