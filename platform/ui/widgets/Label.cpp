#include "platform/ui/widgets/Label.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Label, Widget, text, style, size, tone, textAlign, lines, wraps, shrinks, hasTags, shade)

Label::Label() = default;

void Label::Prepare() {
    const Style::Type& type = Style::TypeOf(style);
    TextLook look;
    look.size = size > 0 ? size : type.size;
    look.bold = type.bold;
    look.lineHeight = type.lineHeight;
    look.wraps = wraps && lines != 1;
    look.maxLines = lines;
    look.align = int(textAlign.Get());
    look.hasTags = hasTags;
    look.smallest = shrinks ? Style::smallestText : 0;
    block_.Set(text, look);
}

// A single word or a number stays whole. Japanese and Chinese have no blanks, but may break anywhere.
bool Label::GivesWay() const {
    return std::ranges::any_of(text.Get(),
                               [](char byte) { return byte == ' ' || (unsigned char)(byte) >= 0xE3; });
}

vec2 Label::MeasureContent(vec2 room) {
    Prepare();
    const vec2 size = block_.Fit(std::max(room.x - padding->Size().x, 0.f));
    return vec2(std::ceil(size.x), size.y) + padding->Size();
}

void Label::ArrangeChildren(const Rect& box) {
    Prepare();
    block_.Fit(padding->Inside(box).width);
    Widget::ArrangeChildren(box);
}

void Label::Paint(Painter& painter, const Rect& box) {
    const Rect inside = padding->Inside(box);
    const vec2 at(inside.x, inside.y + std::max(inside.height - block_.GetSize().y, 0.f) / 2);
    if (shade)
        for (const vec2 by : {vec2(0, 2), vec2(0, 1), vec2(1, 1), vec2(-1, 1)})
            painter.Text(block_, at + by, Style::ink.Alpha(.22f));
    painter.Text(block_, at, tone);
}

void Label::CountTo(double number, std::function<std::string(double)> format, float seconds) {
    GetTweens().Stop(counting_);
    const double from = counted_;
    counting_ = GetTweens().Start(seconds, Ease::OutCubic, [this, from, number, format](float t) {
        counted_ = t >= 1 ? number : from + (number - from) * double(t);
        text = format(counted_);
    });
}

}  // namespace platform
