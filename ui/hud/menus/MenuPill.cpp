#include "ui/hud/menus/MenuPill.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

using namespace platform;

COMPONENT_FROM(MenuPill, Control, text, icon, note, isLeft)

namespace {
constexpr float disc = 32, emoji = 20, edge = 6, space = 8, end = 18;
}

vec2 MenuPill::MeasureContent(vec2) {
    block_.Set(text, {.size = 17, .bold = true, .wraps = false, .maxLines = 1});
    const float picture = icon->empty() ? end : edge + disc + space;
    noteBlock_.Set(note, {.size = 13, .bold = true, .wraps = false, .maxLines = 1});
    const float words = std::max(block_.Fit(endless).x, note->empty() ? 0 : noteBlock_.Fit(endless).x);
    return {picture + std::ceil(words) + end, height};
}

void MenuPill::Paint(Painter& painter, const Rect& box) {
    const bool isOff = IsDisabled();
    const float lift = -2 * std::max(HoverAmount(), 0.f) + 2 * PressAmount();
    const Rect face{box.x, box.y + lift, box.width, box.height};
    if (!isOff) painter.Shadow(face, platform::round, Style::raised);
    painter.Box(
        face, platform::round,
        isOff ? Style::flat.Alpha(.96f) : Mix(Style::white, Style::hover, std::max(HoverAmount(), 0.f)));
    float left = face.x + (isLeft || icon->empty() ? end : edge + disc + space);
    const float upper = note->empty() ? face.height : face.height * .58f;
    painter.TextInMiddle(block_, {left, face.y, face.width, upper}, isOff ? Style::dim : Style::ink);
    if (!note->empty())
        painter.TextInMiddle(noteBlock_, {left, face.y + upper - 4, face.width, face.height - upper},
                             Style::ink);
    if (icon->empty()) return;
    const float middle = isLeft ? face.x + face.width - edge - disc / 2 : face.x + edge + disc / 2;
    const vec2 centre(middle, face.Centre().y);
    painter.Disc(centre, disc / 2, Style::sand);
    painter.state.isGrey |= isOff;
    painter.Icon(icon.Get(), centre, emoji);
}
