// How a widget was painted last: where it is, what of it can be seen, whether it can be used.
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

struct Widget::Seen {
    Painter::State state;
    float scale = 1;
    int paint = -1;  // the canvas' count of paints it was in: an older one means that it isn't shown now
    bool isUsable = true, takesPointer = false;

    vec2 ToLocal(vec2 pixels) const { return glm::inverse(state.turn) * (pixels - state.origin) / scale; }
};

}  // namespace platform
