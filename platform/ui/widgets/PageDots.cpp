#include "platform/ui/widgets/PageDots.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(PageDots, Widget, count, current)

namespace {
constexpr float dot = 12, longDot = 34, between = 8;
}

vec2 PageDots::MeasureContent(vec2 room) {
    return {count > 0 ? longDot + float(count - 1) * (dot + between) : 0, dot};
}

void PageDots::Paint(Painter& painter, const Rect& box) {
    float left = 0;
    for (int i = 0; i < count; ++i) {
        const bool isCurrent = i == current;
        const float width = isCurrent ? longDot : dot;
        painter.Box({left, box.Centre().y - dot / 2, width, dot}, round,
                    isCurrent ? Style::accent : Style::ink.Alpha(.3f));
        left += width + between;
    }
}

}  // namespace platform
