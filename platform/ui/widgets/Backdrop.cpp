/*
 * Paints a two-tone ground over the whole box, then three translucent discs around a centre that
 * depends on isDark.
 */
#include "platform/ui/widgets/Backdrop.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Backdrop, Widget, isDark)

Backdrop::Backdrop() {
    width = fill;
    height = fill;
    floating = true;
    takesPointer = true;
}

void Backdrop::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    if (isDark)
        painter.Box(box, 0, night, nightBelow);
    else
        painter.Box(box, 0, accentTint, accentMid);
    const vec2 centre =
        isDark ? vec2(box.width / 2, box.height * .21f) : vec2(box.width - 80, box.height - 90);
    // The discs overlap, so the white adds up towards the middle: at .20 each it gets 1 - .8 * .8
    // * .8, about .49.
    for (const float radius : {380.f, 270.f, 160.f})
        painter.Disc(centre, radius, white.Alpha(isDark ? .05f : .20f));
}

}  // namespace platform
