/*
 * Paints a row of stars, each first as an unlit one and then, as far as the count reaches, with a
 * lit one over it.
 */
#include "platform/ui/widgets/Stars.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Stars, Widget, count, most, size)

vec2 Stars::MeasureContent(vec2 room) {
    // There is a blank of 1 between stars but none after the last: five of size 18 take 19 * 5 - 1
    // = 94.
    return {(size + 1) * float(most) - 1, size.Get()};
}

void Stars::Paint(Painter& painter, const Rect& box) {
    constexpr float line = 1.5f;  // thinner than usual, because small stars would lose their gaps
    const float half = size / 2;
    for (int i = 0; i < most; ++i) {
        const vec2 centre((size + 1) * float(i) + half, box.Centre().y);
        painter.Icon("star", centre, size, Style::starOff, line);
        // The share of this star that is lit: a count of 3.5 gives 1 for the first three, .5 for
        // the fourth and 0 for the fifth.
        const float full = std::clamp(count - float(i), 0.f, 1.f);
        if (full <= 0) continue;
        const Painter::State before = painter.state;
        if (full < 1) painter.Clip({centre.x - half, box.y, size * full, box.height});
        painter.Icon("star", centre, size, Style::starOn, line);
        painter.state = before;
    }
}

}  // namespace platform
