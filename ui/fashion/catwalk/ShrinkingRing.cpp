#include "ui/fashion/catwalk/ShrinkingRing.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(ShrinkingRing, Widget, from, to, ring, tone)

void ShrinkingRing::Paint(Painter& painter, const Rect& box) {
    const auto circle = [&](float wide, float line, Tone colour) {
        const vec2 corner = box.Centre() - wide / 2;
        if (wide > 0) painter.Ring({corner.x, corner.y, wide, wide}, wide / 2, line, colour);
    };
    const Tone tint = tone;
    circle(from, (from - to) / 2, tint.Alpha(.7f));
    circle(from + 4, 4, Style::white);
    circle(to, 4, Style::white);
    circle(ring + 5, 10, Style::ink.Alpha(.55f));
    circle(ring + 3, 6, Style::white);
}
