// A ring that fills clockwise.      <Dial value="0.25" icon="🌸" width="72"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Dial : public Widget {
public:
    Look<float> value{this};  // 0 to 1
    Look<float> thickness{this, 8};
    Look<Tone> fill{this, Style::accent}, track{this, Style::track};
    Look<std::string> icon{this};

protected:
    vec2 MeasureContent(vec2 room) override { return vec2(72); }
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
