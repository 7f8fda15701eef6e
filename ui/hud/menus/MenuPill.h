// One option around a thing: a pill with its picture on the side of the middle.
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

class MenuPill : public platform::Control {
public:
    platform::Property<std::string> text{this}, icon{this};
    platform::Property<std::string> note{this};    // in small, below the text
    platform::Property<bool> isLeft{this, false};  // left of the middle
    std::string ShownText() const override { return text; }
    float FocusRadius() const override { return height / 2; }

    static constexpr float height = 44;

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    platform::TextBlock block_, noteBlock_;
};
