// Somebody's eyes are on a point, as far as a neck turns and whatever the body does meanwhile. Hangs on the
// Skeleton.
//     gaze.LookAt(camera.GetPosition());     in every frame; then the face goes back by itself
#pragma once
#include <optional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Skeleton;
}

class Gaze : public platform::Component {
public:
    void LookAt(platform::vec3 point) { asked_ = point; }

    void Awake() override;
    void LateUpdate() override;

private:
    platform::Ref<platform::Skeleton> skeleton_;
    int neck_ = -1, head_ = -1;
    std::optional<platform::vec3> asked_;
    platform::vec3 point_{0};
    float strength_ = 0;
    platform::quat animated_{1, 0, 0, 0}, turned_{0, 0, 0, 0};
};
