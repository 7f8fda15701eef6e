#include "world/furnishing/rooms/ModaSpots.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderModa_StartAction, positionActive, positionPasive)
COMPONENT(ObjectsLoaderModa_CollaboratorAction, workshopAnchor)
COMPONENT(ObjectsLoaderModa_VideoRoom, PlayerPositionActive, PlayerPositionPassive, AtrezzoRenderer)

void ObjectsLoaderModa_VideoRoom::SetAtrezzo(const DAO::Moda_shop_data*) {
    UNBUILT;
}
