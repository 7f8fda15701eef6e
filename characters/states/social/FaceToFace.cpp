#include "characters/states/social/FaceToFace.h"

#include <glm/geometric.hpp>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"

using namespace platform;

namespace {

constexpr float exact = .01f, withinAStep = .35f;  // metres off the right distance

vec3 WayAlongFloor(const PlayerStateManager& from, const PlayerStateManager& to) {
    return (to.GetObject().GetPosition() - from.GetObject().GetPosition()) * vec3(1, 0, 1);
}

}  // namespace

void FaceToFace::Turn(PlayerStateManager& one, const PlayerStateManager& other) {
    const vec3 way = WayAlongFloor(one, other);
    if (glm::length(way) > exact) one.currentState->TurnTo(TurnTowards(way), 10);
}

void FaceToFace::KeepDistance(PlayerStateManager& one, const PlayerStateManager& other) {
    const vec3 way = WayAlongFloor(one, other);
    const float apart = glm::length(way), off = apart - PlayerStateManager::DISTANCE_TALK;
    NavAgent* agent = one.chrMoveto ? one.chrMoveto->GetAgent() : nullptr;
    if (std::abs(off) < exact || off > withinAStep || !agent || !agent->IsEnabled()) return;
    const vec3 ahead = apart > exact ? way / apart : one.GetObject().GetForward();
    const vec3 wanted = one.GetObject().GetPosition() + ahead * off * std::min(5 * Time::Delta(), .5f);
    if (const auto floor = NavMesh::Nearest(wanted, withinAStep)) agent->Warp(*floor);
}
