#include "characters/machine/ElbowRoom.h"

#include <glm/geometric.hpp>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/scene/Game.h"

using namespace platform;

static constexpr float elbowRoom = .6f;  // metres

template <class Test>
static bool IsAnybodyElse(const PlayerStateManager* who, Test&& test) {
    const auto isOne = [&](const Game::Character& other) {
        return other && other.Get() != who && other->GetObject().IsActive() && test(*other);
    };
    const Game& game = *Game::instance;
    return isOne(game.momReference) || std::ranges::any_of(game.player, isOne) ||
           std::ranges::any_of(game.friends, isOne);
}

static vec3 PlaceOf(const PlayerStateManager& person) {
    const NavAgent* const agent = person.GetObject().GetComponent<NavAgent>();
    return agent && agent->HasPath() ? agent->GetDestination() : person.GetObject().GetPosition();
}

static bool IsFree(vec3 place, const PlayerStateManager* who, bool countsPassersBy = false) {
    return !IsAnybodyElse(who, [&](const PlayerStateManager& other) {
        return glm::distance(PlaceOf(other), place) < elbowRoom ||
               (countsPassersBy && glm::distance(other.GetObject().GetPosition(), place) < elbowRoom);
    });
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

bool IsInFullView(const PlayerStateManager& who, vec3 place) {
    constexpr float near = 2.5f, wide = .55f;  // metres
    const auto& cameras = Game::instance->cameras;
    const Ref<Camera> camera = cameras ? cameras->GetActiveCamera() : nullptr;
    if (!camera) return true;
    const vec3 view = place - camera->GetObject().GetPosition();
    const vec3 sideways = glm::normalize(vec3(view.z, 0, -view.x));
    return !IsAnybodyElse(&who, [&](const PlayerStateManager& other) {
        const vec3 away = PlaceOf(other) - place;
        return glm::length(away) < near && std::abs(glm::dot(away, sideways)) < wide;
    });
}
