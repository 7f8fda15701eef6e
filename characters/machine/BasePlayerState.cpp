#include "characters/machine/BasePlayerState.h"

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

namespace {

constexpr float turnedEnough = .99f;  // dot products: of two turns,
constexpr float facesPartner = .95f;  // of two directions
constexpr float sameSpot = .00001f;

float YawOf(const SceneObject& object) {
    return DegreesFromTurn(object.GetTurn()).y;
}

}  // namespace

void BasePlayerState::OnUpdate() {
    lastRotationY = YawOf(manager.GetObject());
}

void BasePlayerState::OnEnterState() {
    lastRotationY = YawOf(manager.GetObject());
}

bool BasePlayerState::RotateUpdate(quat wanted) {
    SceneObject& object = manager.GetObject();
    const float seconds = Time::Delta();
    const quat turned = glm::slerp(object.GetTurn(), wanted, std::min(10 * seconds, 1.f));
    object.SetTurn(turned);
    if (std::abs(glm::dot(TurnTowards(object.GetForward()), wanted)) > turnedEnough) {
        object.SetTurn(wanted);
        return true;
    }
    const float turning = seconds > 0 ? std::remainder(YawOf(object) - lastRotationY, 360.f) / seconds : 0;
    manager.Ease("velx", std::clamp(turning, -1.f, 1.f), 6);
    return false;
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
    SceneObject& object = manager.GetObject();
    const float seconds = Time::Delta();
    object.SetPosition(glm::mix(object.GetPosition(), spot.GetPosition(), std::min(moveRate * seconds, 1.f)));
    TurnTo(TurnTowards(spot.GetForward()), turnRate);
}

void BasePlayerState::TurnTo(quat wanted, float rate) {
    SceneObject& object = manager.GetObject();
    object.SetTurn(glm::slerp(object.GetTurn(), wanted, std::min(rate * Time::Delta(), 1.f)));
}

bool BasePlayerState::IsBodyAtRest(std::string_view tag) const {
    const Animator* body = manager.root_animator_player();
    return body && !body->IsInTransition() && body->GetState().IsTagged(tag);
}

void BasePlayerState::ForceEndState(PlayerStateManager& character) {
    character.currentAction = EPlayerActions::PA_None;
    character.ChangeState(EPlayerStates::PS_Idle);
    if (AI_Base* behaviour = character.GetObject().GetComponent<AI_Base>()) behaviour->forceMove = true;
}
