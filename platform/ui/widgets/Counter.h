// A number with its icon, on a white pill or bare.
//     <Counter icon="👥" text="438"/>      <Counter icon="eye" text="12.6K" isBare="true" iconTone="accent"/>
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class Counter : public Widget {
public:
    Property<std::string> icon{this}, text{this};
    Property<float> size{this, 17};
    Property<bool> isBare{this, false};
    Look<Tone> tone{this, Style::ink}, iconTone{this, Style::ink};
    std::string ShownText() const override { return text; }

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    float IconWidth() const { return icon->empty() ? 0 : std::round(size * 1.3f); }
    TextBlock block_;
};

}  // namespace platform
