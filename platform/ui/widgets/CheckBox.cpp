/*
 * Measures and paints a tick box with an optional text; how far it is on comes from Switch, and
 * measuring prepares block_ for painting.
 */
#include "platform/ui/widgets/CheckBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(CheckBox, Switch, text)

namespace {
constexpr float side = 30, between = 10;
}

vec2 CheckBox::MeasureContent(vec2 room) {
    block_.Set(text, {.size = 17, .wraps = false});
    return {side + (text->empty() ? 0 : between + std::ceil(block_.GetSize().x)), side};
}

void CheckBox::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const Rect square{box.x, box.y + (box.height - side) / 2, side, side};
    const float amount = OnAmount();
    const bool isOff = IsDisabled();
    painter.Box(square, 10, Mix(Mix(lip, teal, amount), dim, HoverAmount()).Alpha(isOff ? .45f : 1));
    // The inner square leaves a rim of 2. Disabled and fully on, it is left out, because its solid
    // teal would cover the faded square below.
    if (!isOff || amount < 1) painter.Box(square.Grown(-2), 8, Mix(white, teal, amount));
    // The tick fades in with the same amount that turns the square teal.
    if (amount > 0) painter.Icon("check", square.Centre(), 20, white.Alpha(amount));
    painter.TextInMiddle(block_, {side + between, box.y, box.width, box.height}, isOff ? dim : ink);
}

}  // namespace platform
