#include "characters/avatar/Gaze.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(Gaze)

namespace {
constexpr float perSecond = 3,  // strength gained per second
    farthest = 55;              // degrees
constexpr float share = .85f;   // of the way to the point, so that nobody stares
constexpr vec3 face(0, 0, 1);   // the direction of the face in the head's joint
}  // namespace

void Gaze::Awake() {
    skeleton_ = GetObject().NeedComponent<Skeleton>();
    neck_ = skeleton_->Find("neck");
    head_ = skeleton_->Find("head");
}

void Gaze::LateUpdate() {
    if (neck_ < 0 || head_ < 0) return;
    const std::optional<vec3> asked = std::exchange(asked_, std::nullopt);
    if (asked) point_ = *asked;
    const float step = perSecond * Time::Delta();
    strength_ = glm::clamp(strength_ + (asked ? step : -step), 0.f, 1.f);
    if (strength_ <= 0) return;

    // If no animation has turned the head again, `head` still holds the turn that this function set last.
    quat& head = skeleton_->EditPose()[std::size_t(head_)].turn;
    if (head != turned_) animated_ = head;

    const auto joints = skeleton_->GetMatrices();
    const glm::mat3 neck(GetObject().GetMatrix() * joints[std::size_t(neck_)]);
    const vec3 from = GetObject().ToWorld(joints[std::size_t(head_)][3]);
    const vec3 now = animated_ * face, wanted = glm::normalize(glm::inverse(neck) * (point_ - from));
    const vec3 axis = glm::cross(now, wanted);
    if (glm::length(axis) < 1e-3f) return;
    const float angle = std::acos(glm::clamp(glm::dot(now, wanted), -1.f, 1.f));
    const float turn = share * Eased(Ease::InOutQuad, strength_) * std::min(angle, glm::radians(farthest));
    head = turned_ = glm::angleAxis(turn, glm::normalize(axis)) * animated_;
    skeleton_->PoseChanged();
}
