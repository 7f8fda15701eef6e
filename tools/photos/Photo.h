// What the photographers of things share.
#pragma once
#include <string>

#include "platform/core/Math.h"

namespace platform {
class Camera;
}

namespace Photo {

void Aim(platform::Camera& camera, const platform::Box& bounds);  // from the right and a little above
void Aim(platform::Camera& camera, const platform::Box& bounds, platform::vec3 from);
// Draws what the camera sees and writes it as assets/PICTURE.png: as large as it fits, in the middle.
void Take(platform::Camera& camera, const std::string& picture, platform::ivec2 size);

}  // namespace Photo
