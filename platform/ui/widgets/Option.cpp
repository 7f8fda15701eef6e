#include "platform/ui/widgets/Option.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Option, Control, text, icon, badge, isChosen)

namespace {
constexpr float side = 12, sign = 20, between = 10, line = 40;
}

vec2 Option::MeasureContent(vec2 room) {
    block_.Set(text, {.size = 17, .bold = true, .wraps = false});
    return {2 * side + (icon->empty() ? 0 : sign + between) + std::ceil(block_.GetSize().x) + between + sign,
            line};
}

void Option::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const bool isOff = IsDisabled();
    if (isChosen)
        painter.Box(box, 11, tealTint);
    else
        painter.Box(box, 11, sand.Alpha(isOff ? 0 : HoverAmount()));
    block_.Set(text, {.size = 17, .bold = !isOff, .wraps = false, .maxLines = 1, .smallest = smallestText});
    float left = side, right = side;
    if (!icon->empty()) {
        painter.Icon(icon.Get(), {left + sign / 2, box.Centre().y}, 18, ink);
        left += sign + between;
    }
    if (isChosen) {
        painter.Icon("check", {box.Right() - right - 10, box.Centre().y}, sign, tealDark);
        right += sign + between;
    }
    if (badge > 0) {
        TextBlock number;
        number.Set(ToText(std::int64_t(badge)), {.size = 15, .bold = true});
        const float width = std::max(number.GetSize().x + 12, 22.f);
        const Rect disc{box.Right() - right - width, box.Centre().y - 11, width, 22};
        painter.Box(disc, round, red);
        painter.TextInCentre(number, disc, white);
        right += width + between;
    }
    block_.Fit(box.width - left - right);
    painter.TextInMiddle(block_, {left, box.y, box.width, box.height},
                         isChosen ? tealDark
                         : isOff  ? dim
                                  : ink);
}

}  // namespace platform
