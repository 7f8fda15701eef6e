#include "world/furnishing/shelves/GameShelfGaming.h"

#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "platform/core/Log.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "world/furnishing/ObjectsLoader.h"

COMPONENT_FROM(GameShelfGaming, GameShelf, orientation, consolesRefs, shelveWidth, shelveHeight, shelveSpace,
               shelveLevels)

void GameShelfGaming::Awake() {
    GameShelf::Awake();
    consoles.clear();
    if (!consolesRefs) return;
    for (const auto& place : consolesRefs->GetChildren())
        if (!consoles.emplace(place->name, place.get()).second) {
            platform::LogInfo("Contains KEY ******************** ", place->name);
            return;
        }
}

std::vector<GameShelf::Cover> GameShelfGaming::GetCovers() const {
    std::vector<Cover> covers;
    for (const auto* owned :
         Sort(GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Purchased), &DAO::Gaming_game_owned::Id_game,
              &GamingGamesOwnedDAO::IsUsedByActiveStory))
        covers.push_back({owned->Id_game, [id = owned->Id_game](const Receiver& box) {
                              if (const auto game = GamingGameLibraryDAO::GetGameForID(id))
                                  CaratulaGenerator::Instance().GetCaratulaForGame(*game, box);
                          }});
    return covers;
}
void GameShelfGaming::OnBoxesSet(int shown) {
    boxNumber = shown;
    SetConsoles();
}

int GameShelfGaming::FreeGameSpaces() const {
    return GamingGamesOwnedDAO::FreeGamesSpace();
}

// The direction of the shelf's rows; in the last two houses the shelf stands at an angle.
static platform::vec3 GetDirection(GameShelfGaming::shelveOrientation orientation, int house) {
    using enum GameShelfGaming::shelveOrientation;
    if (house == 4 || house == 5) return {0.8660254f, 0, 0.5f};
    if (orientation == xUp) return {1, 0, 0};
    if (orientation == xDown) return {-1, 0, 0};
    return {0, 0, orientation == zUp ? 1 : -1};
}

void GameShelfGaming::SetConsoles() {
    const auto engine = Engine::Get();
    const auto* placed = engine->objectsLoader ? engine->objectsLoader->GetConsoles() : nullptr;
    if (!placed) return;
    const platform::vec3 along = GetDirection(orientation, engine->current_house);
    std::vector<float> used(std::size_t(std::max(shelveLevels, 0)), shelveSpace);
    for (const auto& [platform, console] : *placed) {
        if (!console || !console->IsActiveSelf()) continue;
        const auto isHere = [&](const auto& place) { return place.second.Get() == console->GetParent(); };
        const auto* look = console->FindComponent<platform::ModelRenderer>();
        if (!look || std::ranges::none_of(consoles, isHere)) continue;
        const platform::vec3 size = look->GetBounds().Size();
        const float width = std::max(size.x, size.z);
        const auto level =
            std::ranges::find_if(used, [&](float taken) { return taken + width <= shelveWidth; });
        if (level == used.end()) continue;
        console->SetLocalPosition(platform::vec3(0));
        const float down = shelveHeight * float(level - used.begin());
        console->SetPosition(console->GetPosition() + along * (*level + width / 2) -
                             platform::vec3(0, down, 0));
        console->SetActive(true);
        *level += width + shelveSpace;
    }
}
