// The presses and releases of this frame in their order, each with its moment: for games in which timing
// counts more finely than frames do. Alt and Super aren't among them.
#pragma once
#include <variant>
#include <vector>

#include "platform/input/Input.h"

namespace platform::Input {

struct Stroke {
    enum class Wheel { Up, Down };  // a notch is a press
    using Source = std::variant<Key, PadButton, MouseButton, Wheel>;

    Source source;
    bool isDown = true;
    float secondsAgo = 0;  // before this frame began
};

const std::vector<Stroke>& Strokes();

// So many seconds have passed since the last call, and what `feed` feeds happened within them.
void FeedInterval(float seconds, void (*feed)());

}  // namespace platform::Input
