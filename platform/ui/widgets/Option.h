// One line of an open DropDown.
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Option : public Control {
public:
    Property<std::string> text{this}, icon{this};
    Property<int> badge{this};  // a number at its end; 0: none
    Look<bool> isChosen{this, false};
    std::string ShownText() const override { return text; }
    float FocusRadius() const override { return 11; }

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    TextBlock block_;
};

}  // namespace platform
