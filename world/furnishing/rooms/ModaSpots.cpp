#include "world/furnishing/rooms/ModaSpots.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Log.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/furnishing/Placing.h"

COMPONENT(ObjectsLoaderModa_StartAction, positionActive, positionPasive)
COMPONENT(ObjectsLoaderModa_CollaboratorAction, workshopAnchor)
COMPONENT(ObjectsLoaderModa_VideoRoom, PlayerPositionActive, PlayerPositionPassive, AtrezzoRenderer)

void ObjectsLoaderModa_VideoRoom::SetAtrezzo(const DAO::Moda_shop_data* backdrop) {
    atrezzo = backdrop;
    if (!backdrop || !AtrezzoRenderer) return;
    const auto picture = ModaShopDAO::GetAtrezzoChromaImage(*backdrop);
    if (!picture) {
        platform::LogError("ObjectsLoaderModa_VideoRoom: No se ha encontrado imagen para: ",
                           backdrop->Product);
        return;
    }
    Placing::PutPicture(*AtrezzoRenderer, *picture);
}
