// Where the middle of the picture may lie, so that the house fills it and not the lawn around it. The nearer
// the camera, the closer to the walls.
#pragma once
#include <optional>

#include "characters/camera/CameraView.h"

namespace platform {
class Camera;
}

class HouseInView {
public:
    void FindFloor();  // once the scene is there
    platform::vec3 Confine(const CameraView& view, const platform::Camera& camera) const;

private:
    std::optional<platform::Box> floor_;  // none: anywhere
};
