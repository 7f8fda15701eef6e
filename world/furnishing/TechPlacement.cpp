// Puts the parts of the player's computers at their places in the house.
#include "characters/camera/OutlineObject.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"

using TYPE = TechonolgyItem::TYPE;

// The group is part of the key, so the entries of one desk never meet those of another.
static std::string GetKey(int group, std::int64_t item) {
    return std::to_string(group) + "_" + std::to_string(item);
}
static std::string GetGhostKey(int group) {
    // An item's key ends in a number, so this one can't collide with it, and ReUpdateTech can tell
    // ghosts by the word.
    return std::to_string(group) + "_GHOST";
}

platform::Routine ObjectsLoader::LoadSceneTech() {
    if (!Loader::IsInHouse()) co_return;
    // A copy, because other code runs during the pauses below and could change computerGroups
    // while the loop goes over it.
    const auto groups = computerGroups;
    for (const auto& [group, place] : groups) {
        for (const DAO::Technology_item* item : TechnologyDAO::GetItemsOwneds(group))
            FinishTechColocation(group, *item, CreateTech(group, *item));
        co_await platform::NextFrame();
        // Needed for desks without any part too: FinishTechColocation updates the computer only
        // when it has placed something.
        if (place && place->mycomputer) place->mycomputer->UpdateIsComplete();
    }
}

std::string ObjectsLoader::GetTechPath(const DAO::Technology_item& item) {
    const std::string type(platform::NameOf(TYPE(item.Model)));
    // A type named MOUSE at level 2 gives "PC_PARTS/MOUSE/MOUSE_2".
    return "PC_PARTS/" + type + "/" + type + "_" + std::to_string(item.Model_level);
}

Node ObjectsLoader::CreateTech(int group, const DAO::Technology_item& item) {
    if (TYPE(item.Model) == TYPE::SOFTWARE_VIDEO_EDITOR) return {};  // software has no model
    const std::string path = GetTechPath(item);
    const Node made = Placing::Create(path);
    if (!made) {
        platform::LogError("Error finding prefab tech ", path);
        return {};
    }
    TComputerPart* part = made->FindComponent<TComputerPart>();
    if (!part) return made;
    // The id is written into the part because FinishTechColocation later reads it back to find the
    // entry of a part that it replaces.
    part->id = int(item.Id);
    part->type = int(item.Model);
    const auto place = computerGroups.find(group);
    // Without a desk the part is still returned, only with a warning and without a computer.
    if (place != computerGroups.end() && place->second)
        part->computer = place->second->mycomputer;
    else
        platform::LogWarning("ObjectLoader CreateTech: computer not found (groupPc ", group,
                             ") when creating ", item.Id);
    return made;
}

Node ObjectsLoader::GetChromaParent() const {
    return instrumentsGroup ? instrumentsGroup->anchorCroma : Node();
}

Node ObjectsLoader::GetTechDestiny(int group, const DAO::Technology_item& item) const {
    const auto found = computerGroups.find(group);
    // Tested before the desk, because this part stands in the music room and needs no desk of its
    // group.
    if (TYPE(item.Model) == TYPE::CROMA) return GetChromaParent();
    if (found == computerGroups.end() || !found->second) return {};
    const ObjectsLoaderComputer& place = *found->second;
    switch (TYPE(item.Model)) {
        case TYPE::CASE:
            return place.caseAnchor;
        case TYPE::KEYBOARD:
            return place.keyboardAnchor;
        case TYPE::MONITOR:
            return place.monitorAnchor;
        case TYPE::MOUSE:
            return place.mouseAnchor;
        case TYPE::WEBCAM:
            return place.webcamAnchor;
        case TYPE::MICRO:
            return place.microAnchor;
        case TYPE::HEADPHONES:
            return place.headsetsAnchor;
        // A type without a place at the desk gives no anchor, and FinishTechColocation then
        // destroys its object.
        default:
            return {};
    }
}

// Takes charge of the object: it ends up on its anchor or is destroyed. An anchor holds one part,
// so whatever stood there goes first.
void ObjectsLoader::FinishTechColocation(int group, const DAO::Technology_item& item, Node object) {
    if (!object) return;
    const Node anchor = GetTechDestiny(group, item);
    if (!anchor) {
        object->Destroy();
        return;
    }
    for (const auto& old : anchor->GetChildren()) {
        // The old entry must go before the new one is written below; otherwise putting the same
        // item there again would erase its own new entry.
        if (const TComputerPart* part = old->FindComponent<TComputerPart>())
            techLoaded.erase(GetKey(group, part->id));
        old->SetActive(false);  // because it is destroyed only at the end of the frame
        old->Destroy();
    }
    // Also destroy old headphones that somebody is wearing, because they aren't on their stand.
    std::erase_if(techLoaded, [&](const auto& placed) {
        const auto* worn = placed.second ? placed.second->template GetComponent<THeadphone>() : nullptr;
        // Headphones still on this stand have just lost their entry, so originalParent finds those
        // that belong here but are elsewhere.
        if (!worn || !(worn->originalParent == anchor)) return false;
        placed.second->Destroy();
        return true;
    });
    Placing::PutAt(*object, *anchor);
    // Comes after PutAt, when the anchor is already the parent; the headphones test above relies
    // on originalParent being that anchor.
    if (TComputerPart* part = object->FindComponent<TComputerPart>()) part->SetOriginalParent();
    techLoaded[GetKey(group, item.Id)] = object;

    const auto place = computerGroups.find(group);
    // A CROMA part can be placed without a desk, and then there is no computer to update.
    if (place == computerGroups.end() || !place->second || !place->second->mycomputer) return;
    TComputer& computer = *place->second->mycomputer;
    computer.UpdateIsComplete();
    // The computer's parts have changed, so its outline has to gather their renderers again.
    if (OutlineObject* outline = computer.GetObject().GetComponent<OutlineObject>())
        outline->RefreshRenderers();
}

void ObjectsLoader::ReUpdateTech() {
    // Ghosts share this map but aren't owned items, so the loop below would never show them again;
    // EnableGhostAt and DisableGhostAt look after them.
    for (const auto& [key, object] : techLoaded)
        if (object && key.find("GHOST") == std::string::npos) object->SetActive(false);
    const auto groups = computerGroups;
    for (const auto& [group, place] : groups) {
        for (const DAO::Technology_item* item : TechnologyDAO::GetItemsOwneds(group)) {
            const auto placed = techLoaded.find(GetKey(group, item->Id));
            // Only an item without an entry is created; one that was merely hidden above is shown
            // again.
            if (placed == techLoaded.end())
                FinishTechColocation(group, *item, CreateTech(group, *item));
            else if (placed->second)
                placed->second->SetActive(true);
        }
        if (place && place->mycomputer) place->mycomputer->UpdateIsComplete();
    }
}

// ---- The outline of a computer that can be bought
platform::Ref<TBasicPCBuyer> ObjectsLoader::EnableGhostAt(int group) {
    const Node ghost = Placing::Create("PC_PARTS/GHOST");
    if (!ghost) {
        platform::LogError("Error finding prefab tech GHOST");
        return {};
    }
    // The group must be in computerGroups and have a ghostAnchor: at() throws for an unknown
    // group.
    Placing::PutUnder(*ghost, *computerGroups.at(group)->ghostAnchor);
    TBasicPCBuyer* buyer = ghost->FindComponent<TBasicPCBuyer>();
    if (buyer) buyer->SetGroup(group);
    techLoaded[GetGhostKey(group)] = ghost;
    return buyer;
}

void ObjectsLoader::DisableGhostAt(int group) {
    // Done before the desk is tested, so the entry goes even if the desk is no longer there.
    techLoaded.erase(GetGhostKey(group));
    const auto place = computerGroups.find(group);
    if (place == computerGroups.end() || !place->second || !place->second->ghostAnchor) return;
    for (const auto& ghost : place->second->ghostAnchor->GetChildren()) {
        // Switched off at once, because the destroyed ghost stays in the scene until the end of
        // the frame.
        ghost->SetActive(false);
        ghost->Destroy();
    }
}
