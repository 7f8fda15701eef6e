// Where one works in the fashion studio, and where outfits are shown.
#pragma once
#include <memory>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
namespace platform {
class Material;
class Renderer;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}

class ObjectsLoaderModa_StartAction : public platform::Component {
public:
    Node positionActive, positionPasive;  // before the backdrop
    Character isBeingUsed;
};

class ObjectsLoaderModa_CollaboratorAction : public platform::Component {
public:
    Character isBeingUsed;
    Node workshopAnchor;
};

// A narrow backdrop hangs in the room. The webcam has one of its own, as wide as its picture.
class ObjectsLoaderModa_VideoRoom : public platform::Component {
public:
    void SetAtrezzo(const DAO::Moda_shop_data* backdrop);
    void HangUpAgain();  // what hung there before the game was left, or before the move

    Node PlayerPositionActive, PlayerPositionPassive;
    platform::Ref<CameraWebCamRealtimeRT> webCamera;
    platform::Ref<platform::Renderer> AtrezzoRenderer;
    const DAO::Moda_shop_data* atrezzo = nullptr;
};
