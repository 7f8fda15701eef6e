// A leaf of a calendar with the game's day on it.      <DateTile day="14"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class DateTile : public Widget {
public:
    Look<int> day{this, 1};

protected:
    vec2 MeasureContent(vec2 room) override { return vec2(34); }
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
