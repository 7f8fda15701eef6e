#include "characters/machine/ElbowRoom.h"

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/scene/Game.h"

using namespace platform;

static constexpr float elbowRoom = .6f;  // metres

static bool IsFree(vec3 place, const PlayerStateManager* who, bool countsPassersBy = false) {
    const auto isThere = [&](const Game::Character& other) {
        if (!other || other.Get() == who || !other->GetObject().IsActive()) return false;
        const vec3 now = other->GetObject().GetPosition();
        const NavAgent* const agent = other->GetObject().GetComponent<NavAgent>();
        const bool walks = agent && agent->HasPath();
        return glm::distance(walks ? agent->GetDestination() : now, place) < elbowRoom ||
               (countsPassersBy && glm::distance(now, place) < elbowRoom);
    };
    const Game& game = *Game::instance;
    return !isThere(game.momReference) && std::ranges::none_of(game.player, isThere) &&
           std::ranges::none_of(game.friends, isThere);
}

bool HasElbowRoom(const PlayerStateManager& who, vec3 place) {
    return IsFree(place, &who);
}
bool IsFreeOfPeople(vec3 place) {
    return IsFree(place, nullptr);
}
bool CanAppearAt(const PlayerStateManager& who, vec3 place) {
    return IsFree(place, &who, true);
}
