// How good something is, out of five.      <Stars count="4"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Stars : public Widget {
public:
    Look<float> count{this};
    Property<int> most{this, 5};
    Property<float> size{this, 18};

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
