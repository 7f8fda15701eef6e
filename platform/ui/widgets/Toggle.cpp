#include "platform/ui/widgets/Toggle.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Toggle, Switch)

Toggle::Toggle() {
    width = 60;
    height = 34;
}

void Toggle::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const float amount = OnAmount(), hover = HoverAmount(), knob = 26, edge = 4;
    const Tone track = Mix(Mix(switchOff, switchOffHover, hover), Mix(teal, tealHover, hover), amount);
    painter.Box(box, round, track.Alpha(IsDisabled() ? .45f : 1));
    const Rect at{box.x + edge + (box.width - knob - 2 * edge) * amount, box.y + edge, knob, knob};
    painter.Shadow(at, round, rest);
    painter.Box(at, round, white);
}

}  // namespace platform
