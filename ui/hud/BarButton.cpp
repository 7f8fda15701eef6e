#include "ui/hud/BarButton.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT_FROM(BarButton, Control, icon, textKey)

vec2 BarButton::MeasureContent(vec2) {
    name_.Set(LocaleManager::getLiteral(textKey.Get()), {.size = 15, .bold = true, .wraps = false});
    return {std::max(std::ceil(name_.Fit(endless).x) + 6, 60.f), 50};
}

void BarButton::Paint(Painter& painter, const Rect& box) {
    const bool isOff = IsDisabled();
    const float hover = isOff ? 0 : HoverAmount(), press = isOff ? 0 : PressAmount();
    painter.Box(box, FocusRadius(), Style::ink.Alpha(std::max(.08f * hover, .16f * std::min(press, 1.f))));
    painter.TextInCentre(name_, {0, 31, box.width, 18}, isOff ? Style::dim : Style::ink);
    painter.state.isGrey |= isOff;
    painter.Icon(icon.Get(), {box.width / 2, 17 - 2 * hover + 2 * press}, 25);
}
