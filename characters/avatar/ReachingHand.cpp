#include "characters/avatar/ReachingHand.h"

#include <algorithm>
#include <cmath>
#include <glm/gtx/quaternion.hpp>
#include <utility>

#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(ReachingHand)

void ReachingHand::Awake() {
    skeleton_ = GetObject().NeedComponent<Skeleton>();
    const auto joint = [this](std::string_view name, std::string_view parent) {
        return Joint{skeleton_->Find(name), skeleton_->Find(parent)};
    };
    back_ = joint("spine", "hips");
    arms_[0] = {1, joint("arm_l", "collar_l"), joint("forearm_l", "arm_l"), skeleton_->Find("hand_l")};
    arms_[1] = {-1, joint("arm_r", "collar_r"), joint("forearm_r", "arm_r"), skeleton_->Find("hand_r")};
}

void ReachingHand::LateUpdate() {
    const std::optional<vec3> asked = std::exchange(asked_, std::nullopt);
    if (asked) point_ = *asked;
    const vec3 point = GetObject().ToLocal(point_);
    for (Arm& arm : arms_) {
        const bool isAsked = asked && (point.x > 0) == (arm.side > 0);
        if (arm.wrist >= 0 && (isAsked || arm.strength > 0)) Reach(arm, point, isAsked);
    }
}

// Gives the joint back the turn that the animation gave it last.
void ReachingHand::Restore(Joint& joint) {
    quat& turn = skeleton_->EditPose()[std::size_t(joint.index)].turn;
    if (turn != joint.turned) joint.animated = turn;
    turn = joint.animated;
}

void ReachingHand::Turn(Joint& joint, const quat& by, float strength) {
    const mat4& above = skeleton_->GetMatrices()[std::size_t(joint.parent)];
    const quat parent = glm::quat_cast(glm::mat3(
        glm::normalize(vec3(above[0])), glm::normalize(vec3(above[1])), glm::normalize(vec3(above[2]))));
    const quat reached = glm::inverse(parent) * by * parent * joint.animated;
    skeleton_->EditPose()[std::size_t(joint.index)].turn = joint.turned =
        glm::slerp(joint.animated, reached, strength);
    skeleton_->PoseChanged();
}

vec3 ReachingHand::PlaceOf(int joint) const {
    return skeleton_->GetMatrices()[std::size_t(joint)][3];
}

// Turns the spine, the shoulder and the elbow to bring the hand towards the point. If `isAsked` is false, or
// the point is too far away, the hand goes back.
void ReachingHand::Reach(Arm& arm, vec3 point, bool isAsked) {
    constexpr float timesASecond = 3,              // strength gained per second
        follows = 9;                               // how fast the hand follows a moving point, per second
    constexpr float leans = 10;                    // degrees by which the back leans towards the point
    constexpr float palm = .05f, farthest = 1.1f;  // metres
    constexpr float leastAside = .35f;  // the arm points outwards a little, so that it never crosses the body
    for (Joint* const joint : {&back_, &arm.upper, &arm.lower}) Restore(*joint);
    skeleton_->PoseChanged();
    if (arm.strength <= 0) arm.goal = point;
    arm.goal = glm::mix(arm.goal, point, std::min(follows * Time::Delta(), 1.f));
    const bool isNear = glm::distance(point, PlaceOf(arm.upper.index)) < farthest;
    const float step = timesASecond * Time::Delta();
    arm.strength = glm::clamp(arm.strength + (isAsked && isNear ? step : -step), 0.f, 1.f);
    const float strength = Eased(Ease::InOutQuad, arm.strength);

    const vec3 aside = glm::normalize((arm.goal - PlaceOf(back_.index)) * vec3(1, 0, 1) + vec3(0, 0, 1e-4f));
    Turn(back_, glm::angleAxis(glm::radians(leans), glm::cross(vec3(0, 1, 0), aside)), strength);

    const vec3 shoulder = PlaceOf(arm.upper.index), elbow = PlaceOf(arm.lower.index),
               wrist = PlaceOf(arm.wrist);
    const float upper = glm::distance(shoulder, elbow), lower = glm::distance(elbow, wrist);
    vec3 way = arm.goal - shoulder;
    const float reach = glm::clamp(glm::length(way) - palm, .1f, upper + lower - .005f);
    way.x = arm.side * std::max(arm.side * way.x, leastAside * glm::length(way));
    way = glm::normalize(way);
    const float along = (upper * upper - lower * lower + reach * reach) / (2 * reach);
    const vec3 bend = elbow - shoulder, out = bend - way * glm::dot(bend, way);
    const vec3 newElbow = shoulder + way * along +
                          glm::normalize(glm::length(out) > .01f ? out : vec3(arm.side, 0, -1)) *
                              std::sqrt(std::max(upper * upper - along * along, 0.f));
    Turn(arm.upper, glm::rotation(bend / upper, glm::normalize(newElbow - shoulder)), strength);

    const vec3 lowered = PlaceOf(arm.lower.index);
    Turn(arm.lower,
         glm::rotation(glm::normalize(PlaceOf(arm.wrist) - lowered),
                       glm::normalize(shoulder + way * reach - lowered)),
         strength);
}
