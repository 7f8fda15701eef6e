/*
 * Paints a full ring as the track and the filled part over it, with an icon in the hole.
 */
#include "platform/ui/widgets/Dial.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Dial, Widget, value, thickness, fill, track, icon)

void Dial::Paint(Painter& painter, const Rect& box) {
    // At 72 with a thickness of 8, the radii are 36 and 28; a thickness beyond the radius gives a
    // full disc.
    const float outer = std::min(box.width, box.height) / 2, inner = std::max(outer - thickness, 0.f);
    const float shown = std::clamp(value.Get(), 0.f, 1.f);
    painter.Pie(box.Centre(), inner, outer, 0, 1, track);
    painter.Pie(box.Centre(), inner, outer, 0, shown, fill);
    painter.Icon(icon.Get(), box.Centre(), inner, Style::ink);
}

}  // namespace platform
