#include "world/places/Barco.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(Barco, PlaceEvent, goStore)

platform::Routine Barco::cSetup() {
    return UNBUILT;
}
