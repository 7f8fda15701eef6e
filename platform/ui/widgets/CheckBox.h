// A box with a tick, and a text beside it if one likes.      <CheckBox name="free" text="Only free ones"/>
#pragma once
#include "platform/ui/draw/TextBlock.h"
#include "platform/ui/widgets/Switch.h"

namespace platform {

class CheckBox : public Switch {
public:
    Property<std::string> text{this};

    std::string ShownText() const override { return text; }
    float FocusRadius() const override { return 10; }

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    TextBlock block_;
};

}  // namespace platform
