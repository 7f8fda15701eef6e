// A short fact on a coloured backing.      <Tag kind="Good" icon="rise" text="88"/>
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

ENUM(TagKind, int, Plain, Accent, Good, Bad, Warn, Info, Sun, Dark)

class Tag : public Widget {
public:
    Property<std::string> text{this}, icon{this};
    Look<TagKind> kind{this};
    Look<Tone> fill{this}, tone{this};  // instead of those of its kind
    std::string ShownText() const override { return text; }

protected:
    float SpareWidth() const override;
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    float IconWidth() const;  // with the blank after it
    TextBlock block_;
};

}  // namespace platform
