/*
 * Paints a calendar leaf with a coloured band and the day below it, all scaled from the width.
 */
#include "platform/ui/widgets/DateTile.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

COMPONENT_FROM(DateTile, Widget, day)

void DateTile::Paint(Painter& painter, const Rect& box) {
    // Sizes are meant for a width of 34; at 68 a unit is 2 and all of them double.
    const float unit = box.width / 34, radius = 9 * unit, band = 9 * unit;
    painter.Box(box, radius, Style::lip);
    const Rect leaf = box.Grown(-1.5f * unit);
    // The radius shrinks by the inset, 9 to 7.5 units, so the rim is equally thick around the
    // corners.
    painter.Box(leaf, radius - 1.5f * unit, Style::white);
    painter.Box({leaf.x, leaf.y, leaf.width, band}, Corners(radius - 1.5f * unit, radius - 1.5f * unit, 0, 0),
                Style::badFill);
    TextBlock number;
    number.Set(ToText(std::int64_t(day)), {.size = 17 * unit, .bold = true});
    painter.TextInCentre(number, {leaf.x, leaf.y + band, leaf.width, leaf.height - band}, Style::ink);
}

}  // namespace platform
