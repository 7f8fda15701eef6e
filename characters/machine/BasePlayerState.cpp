#include "characters/machine/BasePlayerState.h"

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/TurningFeet.h"
#include "characters/people/behaviours/AI_Base.h"
#include "platform/animation/Animator.h"
#include "platform/core/Glide.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

namespace {

constexpr float quickTurn = 4;        // the highest rate of turning, because the feet must keep up
constexpr float fastestTurn = 400;    // degrees per second
constexpr float turnedEnough = 1;     // degrees
constexpr float facesPartner = .95f;  // dot product of two directions
constexpr float sameSpot = .00001f;

float YawOf(const SceneObject& object) {
    return DegreesFromTurn(object.GetTurn()).y;
}

float AwayFrom(const SceneObject& object, quat wanted) {
    return std::remainder(DegreesFromTurn(wanted).y - YawOf(object), 360.f);
}

}  // namespace

bool BasePlayerState::RotateUpdate(quat wanted) {
    TurnTo(wanted, quickTurn);
    if (std::abs(AwayFrom(manager.GetObject(), wanted)) > turnedEnough) return false;
    manager.GetObject().SetTurn(wanted);
    return true;
}

bool BasePlayerState::StandAt(const SceneObject& spot) {
    PullTo(spot, 10, 0);
    return RotateUpdate(TurnTowards(spot.GetForward()));
}

bool BasePlayerState::ReadyToStartAnimation(const PlayerStateManager* partner) const {
    if (!IsBodyAtRest("idle")) return false;
    if (!partner || manager.root_animator_player()->GetState().IsTagged("butaca_idle")) return true;
    vec3 way = partner->GetObject().GetPosition() - manager.GetObject().GetPosition();
    way.y = 0;
    const float length = glm::length(way);
    return length >= sameSpot && glm::dot(way / length, manager.GetObject().GetForward()) >= facesPartner;
}

bool BasePlayerState::ReadyToStartDuo() const {
    return IsBodyAtRest("idle") && IsDuo(manager.currentStateEnum);
}

void BasePlayerState::PullTo(const SceneObject& spot, float moveRate, float turnRate) {
    StepTowards(spot.GetPosition(), moveRate);
    if (turnRate > 0) TurnTo(TurnTowards(spot.GetForward()), turnRate);
}

void BasePlayerState::StepTowards(vec3 place, float rate) {
    SceneObject& object = manager.GetObject();
    const vec3 way = place - object.GetPosition();
    const float left = glm::length(way), most = PlayerStateManager::defaultSpeed * BodySeconds(manager);
    const float step = std::min(left * std::min(rate * Time::Delta(), 1.f), most);
    if (left > 0) object.SetPosition(object.GetPosition() + way * (step / left));
}

void BasePlayerState::TurnTo(quat wanted, float rate) {
    SceneObject& object = manager.GetObject();
    // The turn starts and ends softly. Twice the rate makes up for the time that this costs.
    const float haste = 2 * std::min(rate, quickTurn), ahead = 2 * fastestTurn / haste;
    const float left = std::clamp(AwayFrom(object, wanted), -ahead, ahead);
    const float turn = Glide{TurningFeet::Of(manager).speed}.Step(left, haste, BodySeconds(manager));
    object.SetDegrees({0, YawOf(object) + turn, 0});
}

bool BasePlayerState::IsBodyAtRest(std::string_view tag) const {
    const Animator* body = manager.root_animator_player();
    return body && !body->IsInTransition() && body->GetState().IsTagged(tag);
}

bool BasePlayerState::IsOnFoot() const {
    const Animator* body = manager.root_animator_player();
    return body && body->GetState().IsTagged("idle") &&
           (!body->IsInTransition() || body->GetNextState().IsTagged("idle"));
}

void BasePlayerState::ForceEndState(PlayerStateManager& character) {
    character.EndAction();
    character.ChangeState(EPlayerStates::PS_Idle);
    if (AI_Base* behaviour = character.GetObject().GetComponent<AI_Base>()) behaviour->forceMove = true;
}
