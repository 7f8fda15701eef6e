// Finds people in the scene, and things near them.
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"

static Game::Character Find(const std::vector<Game::Character>& characters, std::int64_t vidstarID) {
    const auto found = std::ranges::find_if(
        characters, [&](const Game::Character& one) { return one && one->vidstarID == vidstarID; });
    return found == characters.end() ? nullptr : *found;
}

Game::Character Game::GetPlayerFromId(std::int64_t vidstarID, bool forceOne) const {
    const Character found = Find(player, vidstarID);
    return found || !forceOne || player.empty() ? found : player.front();
}

Game::Character Game::GetPlayerInSceneWithId(std::int64_t vidstarID) const {
    const Character found = Find(player, vidstarID);
    return found ? found : Find(friends, vidstarID);
}

Game::Character Game::GetSelectedPlayerStateManager() const {
    return GetPlayerFromId(engine->vidstarSelected(), true);
}

bool Game::IsInPlayers(std::int64_t vidstarID) const {
    return bool(Find(player, vidstarID));
}

int Game::GetIndexOfPlayer(const PlayerStateManager* character) const {
    const auto found =
        std::ranges::find_if(player, [&](const Character& one) { return one.Get() == character; });
    return character && found != player.end() ? int(found - player.begin()) : -1;
}

void Game::FireVidstarChangedEvent() {
    eventVidstarSelected.Raise();
    eventSceneChangeFloor.Raise();
}

// Finds the closest thing of a type. Things on another floor count as twice as far away.
platform::Ref<TObject> Game::GetCloser(PlayerStateManager& character, std::string_view type,
                                       const GetCloser_ExtraQuery& extraQuery) const {
    const platform::vec3 from = character.GetObject().GetPosition();
    TObject* closest = nullptr;
    float least = 0;
    for (const auto& object : tObjects) {
        if (!object || platform::ComponentType::NameOf(*object) != type ||
            (extraQuery && !extraQuery(*object)))
            continue;
        const platform::vec3 way = object->GetObject().GetPosition() - from;
        const float distance = glm::length(way) * (std::abs(way.y) > 1.5f ? 2 : 1);
        if (closest && distance >= least) continue;
        closest = object.Get();
        least = distance;
    }
    return closest;
}
