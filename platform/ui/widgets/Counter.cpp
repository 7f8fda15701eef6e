/*
 * Puts an icon and a text side by side, on a pill or bare. Measuring and painting add up the same
 * widths, so a change to one needs the other.
 */
#include "platform/ui/widgets/Counter.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Counter, Widget, icon, text, size, isBare, tone, iconTone)

namespace {
constexpr float pill = 36, before = 10, after = 14, between = 6;
}

vec2 Counter::MeasureContent(vec2 room) {
    block_.Set(text, {.size = size, .bold = true, .wraps = false});
    const float words = std::ceil(block_.GetSize().x),
                inside = IconWidth() + (IconWidth() > 0 && words > 0 ? between : 0) + words;
    // At size 17 the icon takes 22; with a text of 28 that is 56 inside, and 80 with the pill's
    // ends. Bare, it is 56 by 24.
    return isBare ? vec2(inside, std::round(size * 1.4f)) : vec2(before + inside + after, pill);
}

void Counter::Paint(Painter& painter, const Rect& box) {
    float left = 0;
    if (!isBare) {
        painter.Shadow(box, round, Style::rest);
        painter.Box(box, round, Style::white);
        left = before;
    }
    if (!icon->empty()) {
        painter.Icon(icon.Get(), {left + IconWidth() / 2, box.Centre().y}, size * 1.1f, iconTone);
        left += IconWidth() + between;
    }
    painter.TextInMiddle(block_, {left, box.y, box.width, box.height}, tone);
}

}  // namespace platform
