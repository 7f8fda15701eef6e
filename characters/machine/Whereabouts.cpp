#include "characters/machine/Whereabouts.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "world/objects/FindThing.h"
#include "world/objects/ways/TDoor.h"

namespace {

constexpr float placeParts = 1000;  // places and turns are stored in thousandths

// Returns where the person stands. If that is on the doorstep, returns a place inside the house instead.
platform::vec3 PlaceInside(const PlayerStateManager& body) {
    const platform::vec3 place = body.GetObject().GetPosition();
    const auto* const door = FindThing<TDoor>();
    if (!door || !door->trStart || !door->trEndPosition) return place;
    const platform::vec3 mat = door->trStart->GetPosition(), doorstep = door->trEndPosition->GetPosition();
    return glm::distance(place, doorstep) < glm::distance(mat, doorstep) ? mat : place;
}

}  // namespace

// Returns the person's place, turn and floor as numbers. For somebody who sits or lies, the place is the
// nearest one to stand.
std::vector<std::int64_t> Whereabouts::Of(const PlayerStateManager& body) {
    constexpr float besideFurniture = 1.5f;  // metres
    const auto floor = platform::NavMesh::Nearest(PlaceInside(body), besideFurniture);
    if (!floor || !body.GetObject().IsActive()) return {};
    const platform::quat turn = body.GetObject().GetTurn();
    std::vector<std::int64_t> numbers;
    for (const float one : {floor->x, floor->y, floor->z, turn.w, turn.y})
        numbers.push_back(std::llround(one * placeParts));
    numbers.push_back(body.currentFloor);
    return numbers;
}

void Whereabouts::PutBack(PlayerStateManager& body, std::span<const std::int64_t> numbers) {
    constexpr std::size_t storey = 5;  // index after place and turn
    if (numbers.size() <= storey) return;
    const auto at = [&](std::size_t i) { return float(numbers[i]) / placeParts; };
    const platform::vec3 place(at(0), at(1), at(2));
    // Saves of version 2.1 can hold a place in the house before this one.
    if (constexpr float near = .5f; !platform::NavMesh::Nearest(place, near)) return;
    body.GetObject().SetPosition(place);
    body.GetObject().SetTurn(glm::normalize(platform::quat(at(3), 0, at(4), 0)));
    if (body.chrMoveto && body.chrMoveto->agent) body.chrMoveto->agent->Warp(body.GetObject().GetPosition());
    body.currentFloor = int(numbers[storey]);
}
