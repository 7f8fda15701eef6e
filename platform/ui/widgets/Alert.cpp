/*
 * Draws a small count or icon on a white-rimmed pill; measuring puts the number into block_, which
 * painting then uses, so it has to come first.
 */
#include "platform/ui/widgets/Alert.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Alert, Widget, count, icon, fill)

Alert::Alert() {
    floating = true;
    anchor = Anchor::TopRight;
    offset = vec2(4, -4);
}

vec2 Alert::MeasureContent(vec2 room) {
    block_.Set(count > 99 ? "99+" : ToText(std::int64_t(count)), {.size = 15, .bold = true, .wraps = false});
    // At least as wide as it is high: an icon or a text up to 10 wide gives a disc of 22, and a
    // wider text stretches it.
    return {std::max(22.f, icon->empty() ? std::ceil(block_.GetSize().x) + 12 : 0), 22};
}

void Alert::Paint(Painter& painter, const Rect& box) {
    if (count <= 0 && icon->empty()) return;
    painter.Box(box.Grown(3), round, Style::white);
    painter.Box(box, round, fill);
    if (!icon->empty())
        painter.Icon(icon.Get(), box.Centre(), 14, Style::white);
    else
        painter.TextInCentre(block_, box, Style::white);
}

}  // namespace platform
