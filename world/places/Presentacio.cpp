#include "world/places/Presentacio.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/objects/ways/PlayerSpawn.h"

COMPONENT_FROM(Presentacio, PlaceEvent, positionsIdle, friendPositions, positionsPlay, positionsInterviewer,
               positionsInterviewePassive, positionsStores, positionPro)

platform::Routine Presentacio::cSetup() {
    return UNBUILT;
}
