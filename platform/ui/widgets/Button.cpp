/*
 * Lays out and paints a button whose icon, text and children share one row. MeasureContent asks
 * for the natural size in endless room; OwnPart then fits the text into the real room and leaves
 * start_ and room_ for Paint. Both go through OwnWidth, which overwrites block_ and room_, so
 * OwnPart has to be the later of the two before painting. Sizes and colours come from two tables,
 * indexed by size and kind.
 */
#include "platform/ui/widgets/Button.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Button, Control, text, icon, kind, size, isRound, isLocked, isTooDear, textAlign, iconSize,
               tone)

namespace {

struct Measures {
    float height, text, padding, radius, lip, glyph;
};
// One row for each ButtonSize, in the order of the enum, as the value is the index.
constexpr Measures measures[] = {{38, 16, 14, 12, 3, 17}, {48, 18, 22, 15, 4, 20}, {60, 22, 28, 18, 4, 26}};
constexpr float iconGap = 8, ghostPadding = 12, leastPadding = 8;

struct Colours {
    Tone top, face, hover, pressed, lip, text;
    float shadow;
};
const Colours& ColoursOf(ButtonKind kind) {
    using namespace Style;
    // The rows follow the order of ButtonKind; a new kind needs its row at the same place, or the
    // clamp below gives it the last one.
    static const Colours all[] = {
        {white, white, Style::hover, sand, lip, ink, .14f},
        {tealTop, teal, tealHover, tealPressed, tealLip, white, .18f},
        {sunTop, sun, sunHover, sunPressed, sunLip, ink, .18f},
        {redTop, red, redHover, redPressed, redLip, white, .18f},
        {none, none, ink.Alpha(.08f), ink.Alpha(.16f), none, ink, 0},
    };
    return all[std::clamp(int(kind), 0, int(std::size(all)) - 1)];
}

const Measures& MeasuresOf(ButtonSize size) {
    return measures[std::clamp(int(size), 0, 2)];
}

}  // namespace

Button::Button() {
    layout = Layout::Row;
    gap = iconGap;
}

std::string_view Button::ShownIcon() const {
    return isLocked ? std::string_view("lock") : std::string_view(icon.Get());
}

// Zero for a button with nothing but an icon, so that MeasureContent can make it square: at Normal
// size the icon takes 22, and the height of 48 wins.
float Button::SidePadding() const {
    if (text->empty() && ChildrenSize().x <= 0) return 0;
    return kind == ButtonKind::Ghost ? ghostPadding : MeasuresOf(size).padding;
}

// Measures icon and text. In too little room, the text gets smaller, and in the end it is cut.
float Button::OwnWidth(float room) {
    const Measures& m = MeasuresOf(size);
    float sign = 0;
    // The icon's column is 1.2 times the text size, rounded: 22 for a text of 18. Paint works out
    // the same width, so change both together.
    if (!ShownIcon().empty()) sign = std::round(m.text * 1.2f) + (text->empty() ? 0 : iconGap);
    block_.Set(text, {.size = m.text, .bold = true, .wraps = false, .smallest = Style::smallestText});
    room_ = std::max(room - sign, 0.f);
    return sign + (text->empty() ? 0 : std::ceil(block_.Fit(room_).x));
}

// What the sides can give up before they reach leastPadding: 2 * (22 - 8) = 28 at Normal size, 8
// for a ghost with text.
float Button::SpareWidth() const {
    return 2 * std::max(SidePadding() - leastPadding, 0.f);
}

// The button's text and its children are side by side, and are aligned together.
Sides Button::OwnPart(vec2 room) {
    const Sides& around = padding;
    const bool hasOwn = !text->empty() || !ShownIcon().empty();
    const float inside = ChildrenSize().x, between = hasOwn && inside > 0 ? gap.Get() : 0,
                before = textAlign == Align::Start ? SidePadding() : leastPadding;
    // A child that fills the button takes what its text leaves; the others need their room.
    const bool isFilled = std::ranges::any_of(GetChildWidgets(), [](const Widget* child) {
        return !child->floating && child->width->kind == Length::Kind::Fill;
    });
    // The text is fitted with only leastPadding kept at the sides, except before a text aligned to
    // the start, so it uses up the spare padding before it shrinks.
    const float own =
        OwnWidth(room.x - around.Size().x - (isFilled ? 0 : inside) - between - before - leastPadding);
    start_ = around.left + SidePadding();
    // Endless room has nothing left over to share out. Half of it is the limit, so that a room
    // from which some width was taken still counts as endless.
    if (room.x < endless / 2 && textAlign != Align::Start) {
        const float left = std::max(room.x - around.Size().x - own - between - inside, 0.f);
        // In a room of 200 with 100 of text, no padding and no children, the centred text starts
        // at 50. Aligned to the end it starts at 100 - 22 = 78 and keeps 22 free behind it.
        start_ = around.left + (textAlign == Align::End ? left - SidePadding() : left / 2);
    }
    // The left side is counted from inside the padding, hence without around.left.
    return {0, SidePadding(), 0, start_ - around.left + own + between};
}

vec2 Button::MeasureContent(vec2 room) {
    const float own = OwnWidth(endless), height = MeasuresOf(size).height;
    const vec2 inside = ChildrenSize(), around = padding->Size();
    const float between = own > 0 && inside.x > 0 ? gap.Get() : 0;
    // At least as wide as high, so short texts don't make a narrow button.
    return {std::max(own + between + inside.x + 2 * SidePadding() + around.x, height),
            std::max(inside.y + around.y, height)};
}

float Button::FocusRadius() const {
    return isRound ? round : MeasuresOf(size).radius;
}

Rect Button::FocusBox(Rect box) const {
    if (!IsDisabled() && kind != ButtonKind::Ghost) box.height += MeasuresOf(size).lip;
    return box;
}

void Button::Paint(Painter& painter, const Rect& box) {
    const Measures& m = MeasuresOf(size);
    const Colours& colours = ColoursOf(kind);
    const bool isGhost = kind == ButtonKind::Ghost, isOff = IsDisabled() || isTooDear || isLocked;
    const float hover = isOff ? 0 : HoverAmount(), press = isOff ? 0 : PressAmount();
    const Corners corners = FocusRadius();
    Tone words = tone->IsClear() ? colours.text : tone.Get();
    if (isOff) {
        // Being too dear wins over locked or disabled, and both win over the button's own tone.
        words = isTooDear ? Style::tooDear : Style::dim;
        if (!isGhost) painter.Box(box, corners, Style::flat);
    } else if (isGhost) {
        const float veil = std::max(.08f * std::min(hover, 1.f), .16f * std::min(press, 1.f));
        painter.Box(box, corners, Style::ink.Alpha(veil));
    } else {
        // The lip shrinks by as much as the button sinks, so its lower edge stays put: at Normal
        // size a full press leaves a lip of 1 and moves all down by 3.
        const float lip = m.lip - (m.lip - 1) * press;
        // Move the button with its text and its children: up when pointed at, and down when pressed.
        painter.Shift({0, -2 * hover * (1 - press) + (m.lip - 1) * press});
        // The shadow fades out over the first half of the press: at .25 it has half its strength,
        // at .5 none.
        if (press < .5f)
            painter.Shadow(box, corners,
                           {m.lip + 2, m.lip * 2 + 2, colours.shadow * (1 - 2 * std::max(press, 0.f))});
        painter.Box({box.x, box.y + lip, box.width, box.height}, corners, colours.lip);
        const auto face = [&](Tone rest) {
            return Mix(Mix(rest, colours.hover, hover), colours.pressed, std::clamp(press, 0.f, 1.f));
        };
        painter.Box(box, corners, face(colours.top), face(colours.face));
    }

    // Except on ghost buttons, the text is a pixel higher, because it looks centred then.
    Rect line{start_, box.y - (isGhost ? 0 : 1), box.width - start_, box.height};
    const std::string_view sign = ShownIcon();
    if (!sign.empty()) {
        const float width = std::round(m.text * 1.2f);
        // An icon alone stands in the middle of the button; with text or children beside it, in
        // the middle of its own column.
        const vec2 centre(text->empty() && ChildrenSize().x <= 0 ? box.width / 2 : line.x + width / 2,
                          line.y + line.height / 2);
        if (isOff) painter.state.isGrey = true;
        painter.Icon(sign, centre, iconSize > 0 ? iconSize : text->empty() ? m.glyph : m.text * 1.1f, words);
        line.x += width + iconGap;
    }
    // Fitted again to the room of the last layout, so that the text is painted at the size for
    // which start_ was worked out.
    block_.Fit(room_);
    painter.TextInMiddle(block_, line, words);
}

}  // namespace platform
