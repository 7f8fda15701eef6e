#include "world/furnishing/rooms/ModaSpots.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/render/Picture.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/furnishing/Placing.h"

COMPONENT(ObjectsLoaderModa_StartAction)
COMPONENT(ObjectsLoaderModa_CollaboratorAction, workshopAnchor)
COMPONENT(ObjectsLoaderModa_VideoRoom, PlayerPositionActive, PlayerPositionPassive, AtrezzoRenderer,
          webCamera)

// The width of a hanging backdrop, as a part of its height.
static constexpr float hangingWidth = .86f / 1.88f;

static constexpr std::string_view hangingKey = "hanging_backdrop";

void ObjectsLoaderModa_VideoRoom::SetAtrezzo(const DAO::Moda_shop_data* backdrop) {
    atrezzo = backdrop;
    if (!backdrop || !AtrezzoRenderer) return;
    DAO::SaveNumber(hangingKey, backdrop->Id);
    const auto picture = ModaShopDAO::GetAtrezzoChromaImage(*backdrop);
    if (!picture) {
        platform::LogError("ObjectsLoaderModa_VideoRoom: No se ha encontrado imagen para: ",
                           backdrop->Product);
        return;
    }
    const platform::ivec2 size = picture->GetSize(), part{int(float(size.y) * hangingWidth), size.y};
    Placing::PutPicture(*AtrezzoRenderer, picture->Cut({(size.x - part.x) / 2, 0}, part));
}

void ObjectsLoaderModa_VideoRoom::HangUpAgain() {
    if (const std::int64_t id = DAO::SavedNumber(hangingKey)) SetAtrezzo(ModaLibraryDAO::GetAtrezzo(id));
}
