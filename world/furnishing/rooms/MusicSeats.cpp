#include "world/furnishing/rooms/MusicSeats.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderMusic_SeatDefinition, positionActive, positionPasive, cameraPositionSmallInstruments,
          cameraPositionBigInstruments)
COMPONENT(ObjectsLoaderMusic_SeatReference, seatReference)
COMPONENT(ObjectsLoaderMusic_PasiveSeat, actionPosition, taburete, peana, anchorMedium, anchorBig,
          cameraPositionSmallInstruments, cameraPositionBigInstruments)

void ObjectsLoaderMusic_SeatDefinition::Awake() {
    UNBUILT;
}
