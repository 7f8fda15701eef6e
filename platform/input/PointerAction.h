// What the mouse or the first finger did in this frame, in its order: Pointer.cpp makes events of it.
#pragma once
#include <vector>

#include "platform/scene/PointerEvent.h"

namespace platform {

struct PointerAction {
    enum class Kind { Move, Down, Up, Cancel, Scroll };
    Kind kind;
    PointerEvent::Button button = PointerEvent::Button::Left;
    int finger = -1;
    vec2 scroll{0};
    vec2 position{0};
};

namespace Input {
const std::vector<PointerAction>& PointerActions();
}

}  // namespace platform
