// A dark note beside something. The first of several lines is its title.
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Tip : public Widget {
public:
    Property<std::string> text{this};
    std::string ShownText() const override { return text; }

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    TextBlock title_, rest_;
};

}  // namespace platform
