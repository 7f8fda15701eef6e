#include "platform/ui/widgets/Panel.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Panel, Widget, surface, fill, fillBelow, edge, edgeWidth, corners, shadow)

Panel::Panel() {
    takesPointer = true;
}

const Panel::Coat& Panel::CoatOf(Surface surface) {
    using namespace Style;
    static const Coat coats[] = {
        {},
        {paper, paper, white, 3, 24, raised},
        {white, white, none, 0, 18, rest},
        {white, white, none, 0, 16, rest},
        {sand, sand, none, 0, 14, {0, 0, 0}},
        {paper.Alpha(.96f), paper.Alpha(.96f), white, 3, 22, raised},
        {paper.Alpha(.96f), paper.Alpha(.96f), none, 0, 16, rest},
        {paper, paper, white, 4, 30, popup},
        {ink, ink, none, 0, 12, raised},
        {paper, paper, white, 3, 18, raised},
    };
    return coats[std::clamp(int(surface), 0, int(std::size(coats)) - 1)];
}

void Panel::Paint(Painter& painter, const Rect& box, const Coat& coat) {
    if (coat.shadow.alpha > 0) painter.Shadow(box, coat.corners, coat.shadow);
    const float edge = coat.edgeWidth;
    if (edge <= 0 || coat.edge.IsClear()) return painter.Box(box, coat.corners, coat.fill, coat.below);
    const Rect inside{box.x + edge, box.y + edge, box.width - 2 * edge, box.height - 2 * edge};
    const bool isSolid = coat.edge.colour.a >= 1 && coat.fill.colour.a > .9f;
    // If the edge is solid and the fill almost solid, paint the edge as a whole box under the fill. Otherwise
    // paint the edge as a ring, so that the two don't overlap.
    if (isSolid)
        painter.Box(box, coat.corners, coat.edge);
    else
        painter.Ring(box, coat.corners, edge, coat.edge);
    painter.Box(inside, coat.corners.Grown(-edge), coat.fill, coat.below);
}

void Panel::Paint(Painter& painter, const Rect& box) {
    Coat coat = CoatOf(surface);
    if (!fill->IsClear()) coat.fill = coat.below = fill;
    if (!fillBelow->IsClear()) coat.below = fillBelow;
    if (!edge->IsClear()) {
        coat.edge = edge;
        if (coat.edgeWidth <= 0) coat.edgeWidth = 3;
    }
    if (edgeWidth >= 0) coat.edgeWidth = edgeWidth;
    if (corners->topLeft >= 0) coat.corners = corners;
    if (shadow != ShadowStyle::None) coat.shadow = Style::ShadowOf(shadow);
    Paint(painter, box, coat);
}

}  // namespace platform
