/*
 * Draws a row of discs, of which the first ones, up to count, are filled.
 */
#include "ui/cooking/UIWeight.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(UIWeight, Widget, count, most, size, fill)

vec2 UIWeight::MeasureContent(vec2) {
    // The last disc has no gap after it: 3 discs of size 10 take 13 * 3 - 3 = 36.
    return {Step() * float(most) - (Step() - size), size.Get()};
}

void UIWeight::Paint(Painter& painter, const Rect& box) {
    for (int i = 0; i < most; ++i)
        painter.Disc({Step() * float(i) + size / 2, box.Centre().y}, size / 2,
                     i < count ? fill.Get() : Style::lip);
}
