#include "world/furnishing/rooms/ObjectsLoaderConsoles.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/shelves/GameShelfGaming.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/consoles/TConsole.h"
#include "world/objects/furniture/TTelevision.h"

COMPONENT(ObjectsLoaderConsoles, shelfConsoles, consoleStartAction, portableStartAction, tabletStartAction,
          consoleStartActionPasive, portableStartActionPasive, tabletStartActionPasive,
          cameraConsolesAndMobile, cameraPortablesAndTablets, webCameraConsolesAndMobile,
          webCameraPortablesAndTablets)

using GamingPlatform = ObjectsLoaderConsoles::GamingPlatform;

namespace {
enum class Kind { Console, Portable, Tablet };
}
static Kind KindOf(GamingPlatform platform) {
    const std::string_view name = platform::NameOf(platform);
    if (name.starts_with("Tablet")) return Kind::Tablet;
    return name.starts_with("Portable") ? Kind::Portable : Kind::Console;
}

void ObjectsLoaderConsoles::Awake() {
    if (!Game::instance) return;
    if (const auto engine = Engine::Get(); engine && engine->objectsLoader)
        engine->objectsLoader->SetConsolesGroup(this);
    StartRoutine(LoadConsoles());
}

static void CollectPlaces(platform::SceneObject& object, std::map<std::string, Node, std::less<>>& places,
                          const platform::SceneObject* except = nullptr) {
    if (&object == except) return;
    places[object.name] = &object;
    for (const auto& child : object.GetChildren()) CollectPlaces(*child, places, except);
}

void ObjectsLoaderConsoles::GetSceneReferences() {
    anchorsConsolesActive.clear();
    anchorsConsolesShelf.clear();
    // Leave out the shelf, because its places have the same names.
    CollectPlaces(GetObject(), anchorsConsolesActive, shelfConsoles.Get());
    if (shelfConsoles) CollectPlaces(*shelfConsoles, anchorsConsolesShelf);
}

static void LineUpOnShelf() {
    const auto shelf = Engine::Get()->gamesShelf;
    if (auto* games = dynamic_cast<GameShelfGaming*>(shelf.Get())) games->SetConsoles();
}

platform::Routine ObjectsLoaderConsoles::LoadConsoles() {
    GetSceneReferences();
    co_await platform::NextFrame();
    consolesLoaded.clear();
    if (!Loader::IsInHouse() || anchorsConsolesShelf.empty()) co_return;
    const auto owned = GamingPlatformDAO::GetPlatformsOwned(PuchaseState::Purchased);
    const int house = Engine::Get()->current_house;
    const std::size_t most =
        std::min(owned.size(), std::size_t(HouseData::consolesSpace[std::size_t(house)]));
    std::vector<std::int64_t> ids;
    for (const auto* row : owned)
        if (row->Id_platform != std::int64_t(GamingPlatform::PC)) ids.push_back(row->Id_platform);
    if (ids.size() > most) ids.resize(most);
    for (const std::int64_t id : ids) {
        if (const auto row = GamingPlatformDAO::GetPlatformOwned(id))
            if (const Node console = CreateConsole(GamingPlatform(id)))
                FinishConsoleColocation(GamingPlatform(id), console, GetConsoleDestiny(*row));
        co_await platform::NextFrame();
    }
    LineUpOnShelf();  // again, because the shelf may have been ready before the consoles
}

Node ObjectsLoaderConsoles::CreateConsole(GamingPlatform platform) {
    if (const auto placed = consolesLoaded.find(platform); placed != consolesLoaded.end() && placed->second)
        return placed->second;
    const std::string name(platform::NameOf(platform));
    const Node console = Placing::Create("Gaming/GamingPlatforms/" + name);
    if (!console) {
        platform::LogError("Error finding prefab console ", name);
        return {};
    }
    consolesLoaded[platform] = console;
    if (auto* thing = console->GetComponent<TGenericConsole>()) {
        const bool atTelevision = KindOf(platform) == Kind::Console;
        thing->goCameraWhenUsed = atTelevision ? cameraConsolesAndMobile : cameraPortablesAndTablets;
        thing->cameraWebRT = atTelevision ? webCameraConsolesAndMobile : webCameraPortablesAndTablets;
    }
    return console;
}

void ObjectsLoaderConsoles::FinishConsoleColocation(GamingPlatform platform, Node object, Node place) {
    if (!object || !place) {
        if (object) object->Destroy();
        consolesLoaded.erase(platform);
        platform::LogError(platform::NameOf(platform),
                           " : The object is null or this room does not have anchor for it!!");
        return;
    }
    Placing::PutAt(*object, *place);
    object->SetActive(true);
    if (auto* thing = object->GetComponent<TGenericConsole>()) {
        const Kind kind = KindOf(platform);
        thing->trStart = kind == Kind::Tablet     ? tabletStartAction
                         : kind == Kind::Portable ? portableStartAction
                                                  : consoleStartAction;
        thing->trDuoPassive = kind == Kind::Tablet     ? tabletStartActionPasive
                              : kind == Kind::Portable ? portableStartActionPasive
                                                       : consoleStartActionPasive;
        if (auto* console = dynamic_cast<TConsole*>(thing); console && !console->associatedTelevision)
            console->associatedTelevision = FindThing<TTelevision>();
    }
}

// A place has the name of its platform, or the beginning of it: "Portable" is for all portable consoles.
Node ObjectsLoaderConsoles::GetConsoleDestiny(const DAO::Gaming_platforms_owned& owned) const {
    const auto& places = owned.Active == 1 ? anchorsConsolesActive : anchorsConsolesShelf;
    const std::string_view name = platform::NameOf(GamingPlatform(owned.Id_platform));
    for (std::size_t length = name.size(); length > 0; --length)
        if (const auto place = places.find(name.substr(0, length)); place != places.end())
            return place->second;
    platform::LogError("COULD NOT FIND ANCHOR (PROBABLY MISPELLED ON SCENE OR IN DATABASE FIELD prefab): ",
                       name);
    return {};
}

// While a console is being played, it stays visible and where it is, because somebody may hold it.
static bool IsPlayed(const Node& console) {
    const auto* thing = console->GetComponent<TGenericConsole>();
    return thing && thing->isBeingUsed;
}

void ObjectsLoaderConsoles::ReUpdateConsoles() {
    for (const auto& [platform, console] : consolesLoaded)
        if (console && !IsPlayed(console)) console->SetActive(false);
    for (const auto* row : GamingPlatformDAO::GetPlatformsOwned(PuchaseState::Purchased)) {
        const auto platform = GamingPlatform(row->Id_platform);
        if (platform == GamingPlatform::PC) continue;
        if (const Node console = CreateConsole(platform); console && !IsPlayed(console))
            FinishConsoleColocation(platform, console, GetConsoleDestiny(*row));
    }
    LineUpOnShelf();
    FloorsOnShow::Refresh();
}
