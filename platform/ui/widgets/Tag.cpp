/*
 * Paints a small label with an optional icon, in the colours of its kind unless its own fill or
 * tone is set. Measuring prepares the text block, and Paint fits that same block into the width it
 * really gets.
 */
#include "platform/ui/widgets/Tag.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Tag, Widget, text, icon, kind, fill, tone)

namespace {
constexpr float line = 26, side = 10, leastSide = 4, between = 5, sign = 18;
}

vec2 Tag::MeasureContent(vec2 room) {
    block_.Set(text, {.size = 15, .bold = true, .wraps = false});
    return {2 * side + IconWidth() + std::ceil(block_.Fit(endless).x), line};
}

float Tag::SpareWidth() const {
    return 2 * (side - leastSide);
}

float Tag::IconWidth() const {
    // The blank belongs between icon and text: 23 with both, 18 for an icon alone.
    return icon->empty() ? 0 : sign + (text->empty() ? 0 : between);
}

void Tag::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    static const std::pair<Tone, Tone> kinds[] = {
        {sand, ink},          {accentTint, accentDark}, {goodTint, goodDark}, {badTint, badDark},
        {warnTint, warnDark}, {infoTint, infoDark},     {sun, ink},           {ink, white}};
    // The kind's number is the index into the table, so both must keep the same order; the clamp
    // holds other numbers inside it.
    const auto& [back, front] = kinds[std::clamp(int(kind.Get()), 0, int(std::size(kinds)) - 1)];
    const Tone words = tone->IsClear() ? front : tone;
    painter.Box(box, 9, fill->IsClear() ? back : fill);
    // A text that is too long takes the blank sides first.
    const float room = box.width - IconWidth();
    // With an icon and a text of 50, a tag 85 wide has room for 62, which leaves 6 on the left
    // instead of 10.
    block_.Fit(room - 2 * leastSide);
    float left = box.x + std::clamp((room - block_.GetSize().x) / 2, leastSide, side);
    if (!icon->empty()) {
        painter.Icon(icon.Get(), {left + sign / 2, box.Centre().y}, sign, words);
        left += IconWidth();
    }
    painter.TextInMiddle(block_, {left, box.y, box.width, box.height}, words);
}

}  // namespace platform
