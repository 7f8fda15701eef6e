// Follows something with a soft start and a soft end, as bodies turn and cameras are dragged: a spring that
// is damped just so much that it doesn't swing.
#pragma once
#include <cmath>

namespace platform {

struct Glide {
    float speed = 0;  // a second

    // How far it goes of what is left.
    float Step(float left, float rate, float seconds) {
        const float pull = (speed - rate * left) * seconds, rest = std::exp(-rate * seconds);
        speed = (speed - rate * pull) * rest;
        return left + (pull - left) * rest;
    }
};

}  // namespace platform
