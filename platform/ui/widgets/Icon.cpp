#include "platform/ui/widgets/Icon.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Icon, Widget, icon, size, tone, backing, corners, shadow, medal)

namespace {
constexpr float share = .59f;  // the part of its backing that an emoji fills

float RadiusFor(float backing) {
    return backing >= 90 ? round : backing * .315f;
}
}  // namespace

Icon::Icon() = default;

vec2 Icon::MeasureContent(vec2 room) {
    const float side = size > 0 ? size : 20;
    return backing->IsClear() ? vec2(std::ceil(side * 1.2f)) : vec2(std::round(side / share));
}

void Icon::Paint(Painter& painter, const Rect& box) {
    const float side = std::min(box.width, box.height);
    float sign = size > 0 ? size : 20;
    if (medal) {
        painter.Shadow(box, round, Style::raised);
        painter.Box(box, round, Style::white);
        const float edge = std::round(side * .08f);
        painter.Box(box.Grown(-edge), round, backing->IsClear() ? Style::accentTint : backing);
        if (size <= 0) sign = side * .48f;
    } else if (!backing->IsClear()) {
        const Corners around = corners->topLeft >= 0 ? corners.Get() : Corners(RadiusFor(side));
        if (shadow) painter.Shadow(box, around, Style::rest);
        painter.Box(box, around, backing);
        if (size <= 0) sign = side * share;
    }
    painter.Icon(icon.Get(), box.Centre(), sign, tone);
}

}  // namespace platform
