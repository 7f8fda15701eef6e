// How many things wait behind a button: a red disc on its upper right corner. It hides at 0.
//     <Icon icon="phone"><Alert count="5"/></Icon>
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Alert : public Widget {
public:
    Alert();
    Property<int> count{this};
    Look<std::string> icon{this};  // instead of a number: "lock", "close"
    Look<Tone> fill{this, Style::red};

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    TextBlock block_;
};

}  // namespace platform
