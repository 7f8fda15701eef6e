// Where the middle of the picture may lie, so that the floor on show fills it and not the lawn around the
// house. The nearer the camera, the closer to the walls.
#pragma once
#include <map>

#include "characters/camera/CameraView.h"

namespace platform {
class Camera;
}

class HouseInView {
public:
    void FindFloors();  // once the scene is there
    platform::vec3 Confine(const CameraView& view, const platform::Camera& camera) const;

private:
    std::map<int, platform::Box> floors_;  // by storey; none: anywhere
};
