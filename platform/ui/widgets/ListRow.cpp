#include "platform/ui/widgets/ListRow.h"

#include "platform/render/Picture.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Portrait.h"

namespace platform {

COMPONENT_FROM(ListRow, Control, icon, title, text, iconBacking, portrait, isChosen, endGlyph, shadow, lines)

namespace {
constexpr float picture = 44, between = 12, before = 10, after = 14, glyph = 20, least = 60;
}

ListRow::ListRow() {
    layout = Layout::Row;
    gap = 8;
    spread = Spread::End;
}
ListRow::~ListRow() = default;

bool ListRow::HasPicture() const {
    return !icon->empty() || portrait.Get() || drawnPortrait.Get();
}

// Gives the room for the picture at the beginning of the row and for the glyph at its end. The children of
// the row stand before the glyph.
Sides ListRow::OwnPart(vec2 room) {
    return {0, after + (endGlyph->empty() ? 0 : glyph + between), 0,
            before + (HasPicture() ? picture + between : 6)};
}

vec2 ListRow::MeasureContent(vec2 room) {
    title_.Set(title, {.size = 18, .bold = true, .wraps = false, .maxLines = 1});
    text_.Set(text, {.size = 15, .wraps = lines > 1, .maxLines = lines});
    if (title->empty() && text->empty()) {  // without texts, it is measured like any other widget
        const vec2 size = Widget::MeasureContent(room);
        return {size.x, std::max(least, size.y + 16)};
    }
    const vec2 inside = ChildrenSize();
    const float words = std::ceil(std::max(title_.Fit(endless).x, text_.Fit(endless).x)),
                others = OwnPart(room).Size().x + (inside.x > 0 ? inside.x + between : 0);
    const float height = title_.GetSize().y + text_.Fit(std::max(room.x - others, 0.f)).y;
    return {others + words, std::max({least, inside.y + 16, std::ceil(height) + 4})};
}

void ListRow::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const bool isOff = IsDisabled();
    const Tone face = isOff ? flat : isChosen ? accentTint : Mix(white, hover, std::max(HoverAmount(), 0.f));
    if (shadow && !isOff) painter.Shadow(box, 16, rest);
    if (isChosen && !isOff) painter.Box(box, 16, Style::accent);
    painter.Box(isChosen && !isOff ? box.Grown(-3) : box, isChosen && !isOff ? 13 : 16, face);

    float left = before;
    const Rect place{left, box.Centre().y - picture / 2, picture, picture};
    painter.state.isGrey |= isOff;
    if (HasPicture()) {
        if (!icon->empty()) {
            painter.Box(place, 14, iconBacking);
            painter.Icon(icon.Get(), place.Centre(), 26, ink);
        } else {
            Portrait::Paint(painter, place, portrait, drawnPortrait, isOff ? .6f : 1);
        }
        left += picture + between;
    } else {
        left += 6;
    }
    float right = after;
    if (!endGlyph->empty()) {
        painter.Icon(endGlyph.Get(), {box.Right() - right - glyph / 2, box.Centre().y}, glyph, dim);
        right += glyph + between;
    }
    if (title->empty() && text->empty()) return;
    if (const float inside = ChildrenSize().x; inside > 0) right += inside + between;
    const float room = box.width - left - right;
    title_.Fit(room);
    text_.Fit(room);
    const float height = title_.GetSize().y + (text_.IsEmpty() ? 0 : text_.GetSize().y);
    const float top = box.Centre().y - height / 2;
    painter.Text(title_, {left, top}, isOff ? dim : ink);
    painter.Text(text_, {left, top + title_.GetSize().y}, dim);
}

}  // namespace platform
