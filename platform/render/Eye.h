// From where a picture is drawn.
#pragma once
#include "platform/core/Math.h"

namespace platform {

struct Eye {
    mat4 view{1}, matrix{1};  // `matrix` leads from the world to the picture
    vec3 place{0}, forward{0, 0, 1};
    ivec2 size{1};  // pixels
};

}  // namespace platform
