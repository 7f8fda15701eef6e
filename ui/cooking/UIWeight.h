// How much room something takes in the pot, or how much of it is taken.      <UIWeight count="2" most="3"/>
#pragma once
#include "platform/ui/Widget.h"

class UIWeight : public platform::Widget {
public:
    platform::Look<int> count{this};
    platform::Property<int> most{this, 3};
    platform::Property<float> size{this, 10};
    platform::Look<platform::Tone> fill{this, platform::Style::tealDark};

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    float Step() const { return size * 1.3f; }
};
