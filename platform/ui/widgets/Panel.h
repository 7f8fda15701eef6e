// A surface: paper with a white edge and a soft shadow, and whatever lies on it.
//     <Panel surface="Card" layout="Column" padding="16" gap="8"> ... </Panel>
//     <Panel fill="accentTint" fillBelow="accentMid" corners="18 18 0 0"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

ENUM(Surface, int, None, Panel, Card, Row, Inner, Hud, SmallHud, Popup, Tip, Notification)

class Panel : public Widget {
public:
    Panel();

    Look<Surface> surface{this, Surface::None};
    // These replace what the surface says, where they are given.
    Look<Tone> fill{this}, fillBelow{this};  // with both: from top to bottom
    Look<Tone> edge{this};
    Look<float> edgeWidth{this, -1};
    Look<Corners> corners{this, Corners(-1)};
    Look<ShadowStyle> shadow{this, ShadowStyle::None};

    struct Coat {
        Tone fill, below, edge;
        float edgeWidth = 0;
        Corners corners;
        Style::Shadow shadow{0, 0, 0};
    };
    static const Coat& CoatOf(Surface surface);
    static void Paint(Painter& painter, const Rect& box, const Coat& coat);

protected:
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
