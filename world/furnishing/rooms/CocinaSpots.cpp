#include "world/furnishing/rooms/CocinaSpots.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(ObjectsLoaderCocina_StartAction, positionActive, positionPasive, baseCameraPosition,
          microwaveCameraPosition, ovenCameraPosition, grillCameraPosition)
COMPONENT(ObjectsLoaderCocina_CollaboratorAction)

void ObjectsLoaderCocina_StartAction::Aim(platform::SceneObject& webcam) const {
    if (!baseCameraPosition) return;
    webcam.SetPosition(baseCameraPosition->GetPosition());
    webcam.SetTurn(baseCameraPosition->GetTurn());
}
