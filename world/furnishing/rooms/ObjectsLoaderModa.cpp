#include "world/furnishing/rooms/ObjectsLoaderModa.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/rooms/CollaboratorSpots.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/PieceHolder.h"
#include "world/objects/work/TGenericTaller.h"

COMPONENT(ObjectsLoaderModa, videoRoomAnchor, talleresParent, startActionObject, collaboratorActionsParent)

using Type = ModaShopDAO::WorkshopType;
static constexpr std::string_view videoRoomTemplate = "Moda/Moda_setsRooms/MODA_SET_VIDEO_ROOM";

void ObjectsLoaderModa::Awake() {
    if (!Game::instance) return;
    if (const auto engine = Engine::Get(); engine && engine->objectsLoader)
        engine->objectsLoader->SetModaGroup(this);
    FindSpots();
    StartRoutine(Init());
}

// The room has "Spot0" for the desk, and up to four more spots for workshops. Each holds a "Stand", where the
// person works. A workshop's "Stand" also holds a webcam; the desk uses the one in the video room.
void ObjectsLoaderModa::FindSpots() {
    if (!talleresParent) return;
    for (int i = 0; i <= 4; ++i) {
        AnchorsPack::TallerPack& spot = talleresAnchors.GetPack(i);
        if (!spot.anchor) spot.anchor = talleresParent->Find("Spot" + std::to_string(i));
        if (spot.anchor && !spot.startAction) spot.startAction = spot.anchor->Find("Stand");
        if (spot.startAction && !spot.webCameraPlace)
            spot.webCameraPlace = spot.startAction->FindComponent<CameraWebCamRealtimeRT>();
    }
}

platform::Routine ObjectsLoaderModa::Init() {
    if (collaboratorActionsParent) {
        for (auto* spot : collaboratorActionsParent->FindComponents<ObjectsLoaderModa_CollaboratorAction>())
            collaboratorActions.push_back(spot);
        co_await platform::NextFrame();
    }
    co_await GetVideoRoom();
    co_await LoadModa();
    GetObject().name += " : Loaded";
}

platform::Routine ObjectsLoaderModa::GetVideoRoom() {
    const Node room = videoRoomAnchor ? Placing::Create(videoRoomTemplate) : Node();
    if (!room) {
        platform::LogError("Error finding prefab: ", videoRoomTemplate);
        co_return;
    }
    Placing::PutAt(*room, *videoRoomAnchor);
    videoRoom = room->FindComponent<ObjectsLoaderModa_VideoRoom>();
    if (!videoRoom) co_return;
    talleresAnchors.spot_desk.webCameraPlace = videoRoom->webCamera;
    if (!startActionObject) co_return;
    startActionObject->positionActive = videoRoom->PlayerPositionActive;
    startActionObject->positionPasive = videoRoom->PlayerPositionPassive;
}

platform::Routine ObjectsLoaderModa::LoadModa() {
    if (!Loader::IsInHouse()) co_return;
    if (videoRoom) videoRoom->HangUpAgain();
    for (const auto* row : ModaShopDAO::GetPhysicalOwnedTalleres()) {
        if (const Taller workshop = GetTaller(*row)) FinishModaUtilColocation(*row, workshop);
        co_await platform::NextFrame();
    }
    ObjectsLoader::FillShelf();
}

// ---- Workbenches
ObjectsLoaderModa::Taller ObjectsLoaderModa::GetTaller(const DAO::Moda_shop_data& row) {
    TGenericTaller* const present = FindThing<TGenericTaller>([&](const TGenericTaller& one) {
        return platform::NameOf(one.taller) == row.Product && !one.GetObject().IsDying();
    });
    return present ? Taller(present) : CreateModaUtil(row);
}
ObjectsLoaderModa::Taller ObjectsLoaderModa::CreateModaUtil(const DAO::Moda_shop_data& row) {
    if (row.Type != platform::NameOf(ModaShopDAO::ShopType::workshop)) return {};
    const std::string path = "Moda/Moda_utils/fashion_" + row.Product;
    const Node copy = Placing::Create(path);
    if (!copy) platform::LogError("Error finding prefab ModaTools ", path);
    return copy ? copy->FindComponent<TGenericTaller>() : nullptr;
}
ObjectsLoaderModa::Taller ObjectsLoaderModa::GetTallerTemporal(const DAO::Moda_shop_data& row) {
    const Taller workshop = CreateModaUtil(row);
    std::erase(Game::instance->tObjects, platform::Ref<TObject>(workshop.Get()));
    return workshop;
}

ObjectsLoaderModa::AnchorsPack::TallerPack* ObjectsLoaderModa::GetModaTallerPack(
    const DAO::Moda_shop_data& row) {
    const auto owned = ModaShopDAO::GetProductOwned(row.Id);
    if (!owned) return nullptr;
    const int position = int(owned->Position);
    return &talleresAnchors.GetPack(position ? position : ModaShopDAO::SearchFreeWorkshopPosition(row));
}
Node ObjectsLoaderModa::GetModaTallerAnchor(const DAO::Moda_shop_data& row) {
    const auto owned = ModaShopDAO::GetProductOwned(row.Id);
    return owned ? talleresAnchors.GetAnchor(int(owned->Position)) : Node();
}

void ObjectsLoaderModa::FinishModaUtilColocation(const DAO::Moda_shop_data& row, Taller taller) {
    const AnchorsPack::TallerPack* spot = GetModaTallerPack(row);
    if (!taller || !spot || !spot->anchor) {
        if (taller) taller->GetObject().Destroy();
        if (Loader::IsInHouse())
            platform::LogError(row.Product,
                               " : The object is null or this room does not have anchor for it!!");
        return;
    }
    taller->cameraWebRT = spot->webCameraPlace;
    taller->trStart = spot->startAction;
    if (spot->webCameraPlace && !(videoRoom && spot->webCameraPlace == videoRoom->webCamera)) {
        platform::SceneObject& camera = spot->webCameraPlace->GetObject();
        if (const platform::SceneObject* parent = camera.GetParent())
            camera.SetTurn(platform::TurnTowards(parent->GetPosition() + platform::vec3(0, .5f, 0) -
                                                 camera.GetPosition()));
    }
    Placing::PutByOffset(taller->GetObject(), *spot->anchor);
}

void ObjectsLoaderModa::ReUpdateModaTaller(Taller taller) {
    if (!taller) return;
    const auto row = ModaShopDAO::GetWorkshop(taller->taller);
    if (!row)
        DisposeTaller(taller);
    else if (GetModaTallerAnchor(*row))
        FinishModaUtilColocation(*row, taller);
    DeleteOldModaTools();
}
void ObjectsLoaderModa::DisposeTaller(Taller taller) {
    if (taller) taller->GetObject().Destroy();
}

void ObjectsLoaderModa::DeleteOldModaTools() {
    const auto owned = ModaShopDAO::GetPhysicalOwnedTalleres();
    if (talleresParent)
        for (auto* workshop : talleresParent->FindComponents<TGenericTaller>()) {
            const std::string_view name = platform::NameOf(workshop->taller);
            if (std::ranges::none_of(owned, [&](const auto* row) { return row->Product == name; }))
                workshop->GetObject().Destroy();
        }
    FloorsOnShow::Refresh();
}

// ---- Tools in the hands of somebody who works
static Node Hold(std::string_view prop, const Node& hook) {
    const Node item = hook ? Game::instance->itemsAssigner->GetFactoryItem(prop) : Node();
    if (item) PieceHolder::PutExactly(*item, *hook);
    return item;
}
static std::string GetTool(const DAO::Moda_shop_data& row) {
    switch (ModaShopDAO::GetWorkshopType(row)) {
        case Type::sewing:
            return "sewing_piece1";
        case Type::dyeing:
            return "dyening_piece1";
        case Type::makeup:
            return "makeup_piece1";
        case Type::hairdress: {
            const int level = ModaShopDAO::GetWorkshopLevel(Type::hairdress);
            return "hairdress_piece" + std::to_string(level >= 1 && level <= 4 ? level : 1);
        }
        default:
            return {};
    }
}
Node ObjectsLoaderModa::ShowWorkshopExtraProp1(Character character, const DAO::Moda_shop_data& row) {
    const std::string tool = GetTool(row);
    return tool.empty() || !character ? Node() : Hold(tool, character->HookExtern1);
}
Node ObjectsLoaderModa::ShowWorkshopExtraProp2(Character character, const DAO::Moda_shop_data& row) {
    const bool isMakeUp = ModaShopDAO::GetWorkshopType(row) == Type::makeup;
    return isMakeUp && character ? Hold("makeup_piece2", character->HookExtern2) : Node();
}

// ---- The places where teammates work
bool ObjectsLoaderModa::CheckFreeModaSeat_Collaborator() const {
    return CollaboratorSpots::IsAnyFree(collaboratorActions);
}
ObjectsLoaderModa::Spot ObjectsLoaderModa::GetFreeModaSeat_Collaborator(Character character) {
    return CollaboratorSpots::Take(collaboratorActions, character);
}
void ObjectsLoaderModa::ReturnAndSetFreeModaSeat_Collaborator(Character character) {
    CollaboratorSpots::Free(collaboratorActions, character);
}
