#include "characters/machine/ElbowRoom.h"

#include <algorithm>
#include <glm/geometric.hpp>
#include <initializer_list>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/scene/AnybodyHere.h"

using namespace platform;

static constexpr float elbowRoom = .6f;  // metres

static vec3 PlaceOf(const PlayerStateManager& person) {
    const NavAgent* const agent = person.GetObject().GetComponent<NavAgent>();
    return agent && agent->HasPath() ? agent->GetDestination() : person.GetObject().GetPosition();
}

static bool IsFree(vec3 place, std::initializer_list<const PlayerStateManager*> apartFrom,
                   bool countsPassersBy = false) {
    return !IsAnybodyHere([&](const PlayerStateManager& other) {
        return std::ranges::count(apartFrom, &other) == 0 &&
               (glm::distance(PlaceOf(other), place) < elbowRoom ||
                (countsPassersBy && glm::distance(other.GetObject().GetPosition(), place) < elbowRoom));
    });
}

bool HasElbowRoom(const PlayerStateManager& who, vec3 place) {
    return IsFree(place, {&who});
}
bool HasElbowRoomBeside(const PlayerStateManager& partner, const PlayerStateManager& who, vec3 place) {
    return IsFree(place, {&partner, &who});
}
bool IsFreeOfPeople(vec3 place) {
    return IsFree(place, {});
}
bool CanAppearAt(const PlayerStateManager& who, vec3 place) {
    return IsFree(place, {&who}, true);
}

bool IsInFullView(const PlayerStateManager& who, vec3 place) {
    constexpr float near = 2.5f, wide = .55f;  // metres
    const auto& cameras = Game::instance->cameras;
    const Ref<Camera> camera = cameras ? cameras->GetActiveCamera() : nullptr;
    if (!camera) return true;
    const vec3 view = place - camera->GetObject().GetPosition();
    const vec3 sideways = glm::normalize(vec3(view.z, 0, -view.x));
    return !IsAnybodyHere([&](const PlayerStateManager& other) {
        const vec3 away = PlaceOf(other) - place;
        return &other != &who && glm::length(away) < near && std::abs(glm::dot(away, sideways)) < wide;
    });
}
