// A hand of somebody goes to a point and stays there, as far as arm and back reach and whatever the body does
// meanwhile. Hangs on the Skeleton.
//     hand.Touch(chair.GetPosition());     in every frame; then it goes back by itself
#pragma once
#include <array>
#include <optional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Skeleton;
}

class ReachingHand : public platform::Component {
public:
    void Touch(platform::vec3 point) { asked_ = point; }  // with the hand on that side

    void Awake() override;
    void LateUpdate() override;

private:
    struct Joint {
        int index = -1, parent = -1;
        platform::quat animated{1, 0, 0, 0}, turned{0, 0, 0, 0};
    };
    struct Arm {
        float side = 1;  // 1: left
        Joint upper, lower;
        int wrist = -1;
        float strength = 0;
        platform::vec3 goal{0};  // as the body sees it; it goes after the point
    };
    void Reach(Arm& arm, platform::vec3 point, bool isAsked);
    void Restore(Joint& joint);
    void Turn(Joint& joint, const platform::quat& by, float strength);
    platform::vec3 PlaceOf(int joint) const;

    platform::Ref<platform::Skeleton> skeleton_;
    Joint back_;
    std::array<Arm, 2> arms_;
    std::optional<platform::vec3> asked_;
    platform::vec3 point_{0};
};
