#include "characters/states/movement/BaseWalkingState.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

namespace {

// Walking speeds in metres per second, while the Animator runs at its normal speed of 1.
constexpr float visitorPace = .6f, archerPace = 2, tiredPace = PlayerStateManager::defaultSpeed / 2;
constexpr float tired = 20;  // energy
constexpr float barelyMoves = .01f;
constexpr float patience = 4;    // seconds without progress
constexpr float progress = .3f;  // metres in that time

// True if somebody stands exactly where this person wants to go, and is near already. People go round and
// round them then.
bool IsAtTakenGoal(const PlayerStateManager& walker) {
    constexpr float near = .7f, exact = .05f;  // metres
    const NavAgent* const agent = walker.chrMoveto ? walker.chrMoveto->agent.Get() : nullptr;
    if (!agent || !agent->HasPath() || agent->GetRemainingDistance() > near) return false;
    return IsAnybodyHere([&](const PlayerStateManager& other) {
        const vec3 off = other.GetObject().GetPosition() - agent->GetDestination();
        return &other != &walker && glm::length(vec2(off.x, off.z)) < exact;
    });
}

}  // namespace

void BaseWalkingState::OnEnterState() {
    isAgentOn_ = false;
    lastPosition_ = progressFrom_ = GetPosition();
    withoutProgress_ = 0;
}

bool BaseWalkingState::IsStuck() {
    if (glm::distance(GetPosition(), progressFrom_) >= progress && !IsAtTakenGoal(manager)) {
        progressFrom_ = GetPosition();
        withoutProgress_ = 0;
    }
    const Ref<Engine> engine = Engine::Get();
    const bool standsStill = engine && (engine->game_paused || engine->speed_factor == 0);
    if (!standsStill) withoutProgress_ += Time::Delta();
    return withoutProgress_ >= patience;
}

vec3 BaseWalkingState::GetPosition() const {
    return manager.GetObject().GetPosition();
}

NavAgent* BaseWalkingState::SwitchAgentOn() {
    const Ref<CharacterMoveTo>& mover = manager.chrMoveto;
    if (!mover || !mover->agent) return nullptr;
    if (!std::exchange(isAgentOn_, true)) {
        mover->MakeAgent();
        return nullptr;
    }
    isAgentOn_ = mover->agent->IsEnabled();
    return isAgentOn_ ? mover->agent.Get() : nullptr;
}

void BaseWalkingState::SendWalk() {
    manager.AnimatorSetTrigger(manager.isXaxa && !manager.isMom ? "XaxaWalk" : "walk");
    if (!manager.isMom && !manager.isXaxa && !manager.isTechnician && manager.vidstar)
        manager.vidstar->setAction(VidstarAction::Walking);
}

bool BaseWalkingState::ShowsWalk() const {
    return manager.root_animator_player()->GetState().IsTagged("walk");
}

void BaseWalkingState::UpdateSpeed() {
    const Ref<Engine> engine = Engine::Get();
    float pace = PlayerStateManager::defaultSpeed;
    if (engine && engine->game_paused)
        pace = 0;
    else if (manager.isXaxa)
        pace = visitorPace;
    else if (manager.isArrow)
        pace = archerPace;
    else if (!manager.isMom && !manager.isTechnician && !manager.isFriend && manager.vidstar &&
             manager.vidstar->energy() < tired)
        pace = tiredPace;
    manager.chrMoveto->agent->speed = manager.root_animator_player()->speed * pace;
}

void BaseWalkingState::FaceTheWay(float rate) {
    const NavAgent& agent = *manager.chrMoveto->agent;
    vec3 way = agent.GetVelocity();
    way.y = 0;
    if (glm::length(way) <= barelyMoves) way = GetWay(agent);
    if (glm::length(way) > barelyMoves) TurnTo(TurnTowards(way), rate);
}

vec3 BaseWalkingState::GetWay(const NavAgent& agent) const {
    const std::vector<vec3>& corners = agent.GetPath().corners;
    const vec3 way = (corners.size() > 1 ? corners[1] : agent.GetDestination()) - GetPosition();
    return {way.x, 0, way.z};
}

void BaseWalkingState::ShowPace(float rate) {
    // Divide by the Animator's speed, too, because a faster Animator already shows faster steps by itself.
    const float seconds = Time::Delta() * manager.root_animator_player()->speed;
    const vec3 way = GetPosition() - std::exchange(lastPosition_, GetPosition());
    manager.Ease("vely", seconds > 0 ? glm::length(way) / seconds : 0, rate);
}
