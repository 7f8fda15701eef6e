#include "world/furnishing/rooms/ObjectsLoaderCocina.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/CollaboratorSpots.h"
#include "world/objects/work/TGenericIngrediente.h"
#include "world/objects/work/TGenericUtensilio.h"

COMPONENT(ObjectsLoaderCocina, cameraPlace, webCameraPlace, utilsParent, utils_hiden_Parent, stove,
          startActionObject, collaboratorActionsParent)

// A small tool (size 0) has two models, one at its place and one in the cook's hands. A big one has only one.
static bool IsBig(const DAO::Cocina_utensilio_data& row) {
    return row.Size >= 1;
}

void ObjectsLoaderCocina::Awake() {
    if (!Game::instance) return;
    if (const auto engine = Engine::Get(); engine && engine->objectsLoader)
        engine->objectsLoader->SetCocinaGroup(this);
    StartRoutine(InitAnchors());
    StartRoutine(LoadCocina());
}

platform::Routine ObjectsLoaderCocina::InitAnchors() {
    anchorsUtils.clear();
    if (utilsParent)
        utilsParent->ForEach([&](const platform::SceneObject& place) {
            anchorsUtils.emplace(place.name, const_cast<platform::SceneObject*>(&place));
            return true;
        });
    if (collaboratorActionsParent)
        for (auto* spot : collaboratorActionsParent->FindComponents<ObjectsLoaderCocina_CollaboratorAction>())
            collaboratorActions.push_back(spot);
    co_return;
}

platform::Routine ObjectsLoaderCocina::LoadCocina() {
    if (!Loader::IsInHouse()) co_return;
    co_await platform::NextFrame();
    for (const auto* row : UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased)) {
        if (const Utensilio tool = GetUtensilio(*row, true))
            FinishCocinaUtilColocation(*row, tool, GetCocinaUtilAnchor(*row));
        co_await platform::NextFrame();
    }
    ShowStoveUnlessOven();
    ObjectsLoader::FillShelf();
}

// ---- Tools
ObjectsLoaderCocina::Utensilio ObjectsLoaderCocina::GetUtensilio(const DAO::Cocina_utensilio_data& row,
                                                                 bool isStatic) {
    if (isStatic || IsBig(row))
        for (const Utensilio& placed : staticsBucket)
            if (placed && placed->utensilio == std::int64_t(row.Id)) return placed;
    return CreateCocinaUtil(row, isStatic);
}

ObjectsLoaderCocina::Utensilio ObjectsLoaderCocina::CreateCocinaUtil(const DAO::Cocina_utensilio_data& row,
                                                                     bool isStatic) {
    const std::string name(platform::NameOf(UtensilioDAO::Utensilio(std::int64_t(row.Id))));
    const char* kind = IsBig(row) ? "" : isStatic ? "_ENREPOSO" : "_ENACCION";
    const Node copy = Placing::Create("Cocina/Cocina_kitsUtils/kitUtils_" + name + kind);
    if (!copy) {
        platform::LogError("Error finding prefab CocinaTools ", name);
        return {};
    }
    auto* tool = copy->FindComponent<TGenericUtensilio>();
    if (!tool) return {};
    tool->utensilio = int(std::int64_t(row.Id));
    tool->goCameraWhenUsed = cameraPlace;
    tool->cameraWebRT = webCameraPlace;
    if (startActionObject) tool->trStart = startActionObject->positionActive;
    if (isStatic || IsBig(row))
        staticsBucket.push_back(tool);
    else
        for (const Utensilio& placed : staticsBucket)
            if (placed && placed->utensilio == tool->utensilio) tool->atItsPlace = placed;
    return tool;
}

Node ObjectsLoaderCocina::GetCocinaUtilAnchor(const DAO::Cocina_utensilio_data& row) const {
    const auto family = UtensilioDAO::UtensilioFamilyType(int(row.Id_family));
    const auto place = anchorsUtils.find(platform::NameOf(family));
    if (place != anchorsUtils.end()) return place->second;
    platform::LogInfo("Anchor uteils no contiene KEY");
    if (Loader::IsInHouse())
        platform::LogWarning(
            "COULD NOT FIND ANCHOR (PROBABLY MISPELLED ON SCENE OR IN DATABASE FIELD prefab): ", row.Name);
    return {};
}

void ObjectsLoaderCocina::FinishCocinaUtilColocation(const DAO::Cocina_utensilio_data& row,
                                                     Utensilio utensilio, Node anchor) {
    if (utensilio && anchor) return Placing::PutByOffset(utensilio->GetObject(), *anchor);
    if (utensilio) utensilio->GetObject().Destroy();
    if (Loader::IsInHouse())
        platform::LogError(row.Name, " : The object is null or this room does not have anchor for it!!");
}

void ObjectsLoaderCocina::ReUpdateCocinaUtensilio(Utensilio utensilio, bool isStatic) {
    if (!utensilio) return;
    const auto row = UtensilioDAO::GetUtensilio(utensilio->utensilio);
    if (!row || !(IsBig(*row) || isStatic))
        DisposeUtensilio(utensilio);
    else if (const Node anchor = GetCocinaUtilAnchor(*row))
        FinishCocinaUtilColocation(*row, utensilio, anchor);
    DeleteOldCocinaTools();
}

void ObjectsLoaderCocina::DisposeUtensilio(Utensilio utensilio) {
    if (!utensilio) return;
    const bool stays = std::ranges::find(staticsBucket, utensilio) != staticsBucket.end();
    utensilio->GetObject().SetActive(stays);
    if (!stays) utensilio->GetObject().Destroy();
}

// An old oven stays until the new one has come out of its parcel, because pots and pans stand on it.
void ObjectsLoaderCocina::DeleteOldCocinaTools() {
    const auto owned = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    const auto isOwned = [&](const TGenericUtensilio* tool) {
        return std::ranges::any_of(owned, [&](const auto* row) { return row->Id == tool->utensilio; });
    };
    const auto isOven = [](const auto* row) {
        return row->Id_family == std::int64_t(UtensilioDAO::UtensilioFamilyType::Oven);
    };
    if (utilsParent) {
        const auto tools = utilsParent->FindComponents<TGenericUtensilio>();
        const bool isOvenOnItsWay =
            std::ranges::any_of(owned, isOven) &&
            std::ranges::none_of(tools, [&](auto* tool) { return tool->IsOven() && isOwned(tool); });
        for (auto* tool : tools)
            if (!isOwned(tool) && !(isOvenOnItsWay && tool->IsOven())) tool->GetObject().Destroy();
    }
    ShowStoveUnlessOven();
    FloorsOnShow::Refresh();
}

// Hides the corner's own stove where an oven stands in its place.
void ObjectsLoaderCocina::ShowStoveUnlessOven() {
    if (stove && utilsParent)
        stove->SetActive(std::ranges::none_of(utilsParent->FindComponents<TGenericUtensilio>(),
                                              [](const auto* tool) { return tool->IsOven(); }));
}

// ---- Food
ObjectsLoaderCocina::Ingrediente ObjectsLoaderCocina::GetIngrediente(int ingredientFamily) {
    const auto free = std::ranges::find_if(
        ingredientsBucket, [&](const auto& one) { return one && one->ingredientFamily == ingredientFamily; });
    if (free == ingredientsBucket.end()) return CreateIngredient(ingredientFamily);
    const Ingrediente found = *free;
    ingredientsBucket.erase(free);
    return found;
}
ObjectsLoaderCocina::Ingrediente ObjectsLoaderCocina::CreateIngredient(int ingredientFamily) {
    const std::string name(platform::NameOf(IngredienteDAO::IngredientFamily(ingredientFamily)));
    const Node copy = Placing::Create("Cocina/Cocina_basicIngredients/" + name);
    if (!copy) platform::LogError("Error finding prefab basicIngredient ", name);
    return copy ? copy->FindComponent<TGenericIngrediente>() : nullptr;
}
void ObjectsLoaderCocina::DisposeIngredient(Ingrediente ingredient) {
    if (!ingredient) return;
    ingredient->GetObject().SetActive(false);
    if (utils_hiden_Parent) ingredient->GetObject().SetParent(*utils_hiden_Parent);
    ingredientsBucket.push_back(ingredient);
}

// ---- The places where teammates cook
bool ObjectsLoaderCocina::CheckFreeCocinaSeat_Collaborator() const {
    return CollaboratorSpots::IsAnyFree(collaboratorActions);
}
ObjectsLoaderCocina::Spot ObjectsLoaderCocina::GetFreeCocinaSeat_Collaborator(Character character) {
    return CollaboratorSpots::Take(collaboratorActions, character);
}
void ObjectsLoaderCocina::ReturnAndSetFreeCocinaSeat_Collaborator(Character character) {
    CollaboratorSpots::Free(collaboratorActions, character);
}
