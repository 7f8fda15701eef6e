#include "world/furnishing/rooms/CocinaSpots.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderCocina_StartAction, positionActive, positionPasive, baseCameraPosition,
          microwaveCameraPosition, ovenCameraPosition, grillCameraPosition)
COMPONENT(ObjectsLoaderCocina_CollaboratorAction)
