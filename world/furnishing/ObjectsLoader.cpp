/*
 * Furnishes a house in steps spread over several frames. InitScene empties the maps, finds the
 * scene's anchors and desks, places the owned decoration, brings in the channel's room, then
 * places computer parts and fills the shelf. Decoration passes from CreateDecoration to
 * FinishDecorationColocation, which hangs it on its anchor and enters it in objectsLoaded. Both
 * anchorsDecorations and objectsLoaded are keyed by the item's Prefab, so an anchor's name in the
 * scene must match that field exactly.
 */
#include "world/furnishing/ObjectsLoader.h"

#include "data/tables/Decoration_item.h"
#include "platform/core/Log.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/ModelColliders.h"
#include "services/seasons/SeasonName.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/furnishing/ObjectsLoaderChannel.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/furnishing/ObjectsLoaderContainer.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/TActionObject.h"

platform::Routine ObjectsLoader::InitScene() {
    // The maps are emptied before the search because computerGroups is filled with try_emplace,
    // which would keep an old desk under the same group number.
    anchorsDecorations.clear();
    objectsLoaded.clear();
    computerGroups.clear();
    techLoaded.clear();
    GetSceneReferences();
    co_await platform::NextFrame();
    co_await LoadSceneObjects();
    // The room comes before the computer parts because the place for a CROMA part is given by the
    // music room's loader, and before the shelf, which is searched for in the scene afterwards.
    co_await GenerateChannelObjects();
    co_await LoadSceneTech();

    if (!FillShelf()) {
        platform::LogError(
            "ALEEEERT! you are missing an important component, no game shelf has been found on the "
            "scene! load first the channel group prefab please");
        co_return;
    }
    co_await platform::NextFrame();
}

bool ObjectsLoader::FillShelf() {
    const platform::Ref<GameShelf> shelf = platform::World::Get().FindComponent<GameShelf>();
    // Stored even when nothing was found, so the engine doesn't keep a shelf from before.
    Engine::Get()->gamesShelf = shelf;
    if (shelf) shelf->SetBoxes();
    return bool(shelf);
}

void ObjectsLoader::GetSceneReferences() {
    const platform::SceneObject& scene = platform::World::Get().GetScene();
    channelController = scene.FindComponent<ObjectsLoaderChannel>();
    // If two desks share a group number, the first one found stays.
    for (ObjectsLoaderComputer* computer : scene.FindComponents<ObjectsLoaderComputer>())
        computerGroups.try_emplace(computer->group, computer);
    for (const ObjectsLoaderContainer* container : scene.FindComponents<ObjectsLoaderContainer>())
        container->GetObject().ForEach([&](const platform::SceneObject& anchor) {
            // Of several objects with one name the last one visited stays. The const is cast away
            // because things are later hung under the anchor.
            anchorsDecorations[anchor.name] = const_cast<platform::SceneObject&>(anchor);
            return true;
        });
}

platform::Routine ObjectsLoader::GenerateChannelObjects() {
    if (channelController) co_await channelController->GenerateChannelObjects();
}

// ---- Decoration
platform::Routine ObjectsLoader::LoadSceneObjects() {
    if (!Loader::IsInHouse()) co_return;
    constexpr int inOneFrame = 20;
    int placed = 0;
    for (const DAO::Decoration_item* item : DecorationDAO::GetItemsOwned()) {
        if (!objectsLoaded.contains(item->Prefab) && anchorsDecorations.contains(item->Prefab))
            FinishDecorationColocation(item->Prefab, CreateDecoration(*item));
        // Counts skipped items too: with 45 items owned it pauses after the 20th and the 40th.
        if (++placed % inOneFrame == 0) co_await platform::NextFrame();
    }
}

std::string ObjectsLoader::GetDecorationPath(const DAO::Decoration_item& item) {
    // Seasons 1 to 7 have a folder named after them; with another value the house decides, so
    // Num_house 0 gives "DecoRoom1/".
    if (item.Season >= 1 && item.Season <= 7)
        return "Deco" + std::string(platform::NameOf(SeasonName(item.Season))) + "/" + item.Prefab;
    return "DecoRoom" + std::to_string(item.Num_house + 1) + "/" + item.Prefab;
}

Node ObjectsLoader::CreateDecoration(const DAO::Decoration_item& item) {
    const auto anchor = anchorsDecorations.find(item.Prefab);
    // A decoration that is already loaded isn't made twice: the first child of its anchor is
    // returned instead.
    if (objectsLoaded.contains(item.Prefab) && anchor != anchorsDecorations.end() && anchor->second) {
        if (!anchor->second->GetChildren().empty()) return anchor->second->GetChildren().front().get();
        platform::LogError("Error finding purchased decoration ", item.Prefab);
        return {};
    }
    const Node made = Placing::Create(GetDecorationPath(item));
    if (!made) platform::LogError("Error finding prefab decoration ", item.Prefab);
    // Things that people can use need a collider, so that the player can click them.
    if (made && made->FindComponent<TActionObject>() && !made->FindComponent<platform::Collider>())
        made->AddComponent<platform::ModelColliders>();
    return made;
}

Node ObjectsLoader::GetDecorationDestiny(const DAO::Decoration_item& item) const {
    const auto anchor = anchorsDecorations.find(item.Prefab);
    if (anchor != anchorsDecorations.end()) return anchor->second;
    platform::LogError("COULD NOT FIND ANCHOR (PROBABLY MISPELLED ON SCENE OR IN DATABASE FIELD prefab): ",
                       item.Prefab);
    return {};
}

void ObjectsLoader::FinishDecorationColocation(std::string_view name, Node object) {
    const auto anchor = anchorsDecorations.find(name);
    if (!object || anchor == anchorsDecorations.end() || !anchor->second) {
        // The object was made without a parent, so without an anchor it is destroyed rather than
        // left loose in the scene.
        if (object) object->Destroy();
        platform::LogError(name, " : The object is null or this room does not have anchor for it!!");
        return;
    }
    Placing::PutAt(*object, *anchor->second);
    objectsLoaded.try_emplace(std::string(name), object);
    FloorsOnShow::Refresh();
}
void ObjectsLoader::FinishDecorationColocation(std::int64_t id, Node object) {
    if (const auto item = DecorationDAO::GetItem(id)) FinishDecorationColocation(item->Prefab, object);
}

// Hides everything placed and then shows what is owned now. Things no longer owned stay loaded but
// inactive, so they can be shown again without a new copy.
void ObjectsLoader::ReUpdateDecoration() {
    for (const auto& [name, object] : objectsLoaded)
        if (object) object->SetActive(false);
    for (const DAO::Decoration_item* item : DecorationDAO::GetItemsOwned()) {
        const auto placed = objectsLoaded.find(item->Prefab);
        if (placed != objectsLoaded.end() && placed->second)
            placed->second->SetActive(true);
        else if (anchorsDecorations.contains(item->Prefab))
            FinishDecorationColocation(item->Prefab, CreateDecoration(*item));
    }
}
