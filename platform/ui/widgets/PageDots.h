// Which of several pages is open.      <PageDots count="3" current="0"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class PageDots : public Widget {
public:
    Property<int> count{this, 1};
    Look<int> current{this, 0};

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
