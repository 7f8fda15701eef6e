/*
 * Paints a tile as a Panel coat whose fill and edge depend on whether it is chosen, disabled or
 * hovered.
 */
#include "ui/widgets/ChoiceTile.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Panel.h"

using namespace platform;

COMPONENT_FROM(ChoiceTile, Control)

void ChoiceTile::Paint(Painter& painter, const Rect& box) {
    Panel::Coat coat{.fill = IsDisabled() ? Style::flat : Mix(Style::white, Style::sunTint, HoverAmount()),
                     .corners = FocusRadius()};
    // Comes after the fill for disabled tiles, so a tile that is both still looks chosen.
    if (isChosen) coat.fill = Style::accentTint;
    coat.edge = isChosen ? Style::accent : IsDisabled() ? Style::flat : Style::line;
    coat.below = coat.fill;
    coat.edgeWidth = isChosen ? 3 : 2;
    Panel::Paint(painter, box, coat);
}
