#include "platform/ui/widgets/Tip.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Panel.h"

namespace platform {

COMPONENT_FROM(Tip, Widget, text)

namespace {
constexpr float widest = 280, side = 12, above = 8;
constexpr Tone pale(0xD5CCE3);
}  // namespace

vec2 Tip::MeasureContent(vec2 room) {
    const std::string& all = text;
    const std::size_t end = all.find('\n');
    title_.Set(std::string_view(all).substr(0, end), {.size = 15, .bold = true, .lineHeight = 1.3f});
    rest_.Set(end == all.npos ? "" : std::string_view(all).substr(end + 1), {.size = 15, .lineHeight = 1.3f});
    const vec2 title = title_.Fit(widest - 2 * side),
               rest = rest_.IsEmpty() ? vec2(0) : rest_.Fit(widest - 2 * side);
    return {std::ceil(std::max(title.x, rest.x)) + 2 * side, title.y + rest.y + 2 * above};
}

void Tip::Paint(Painter& painter, const Rect& box) {
    Panel::Paint(painter, box, Panel::CoatOf(Surface::Tip));
    painter.Text(title_, {side, above}, Style::white);
    painter.Text(rest_, {side, above + title_.GetSize().y}, pale);
}

}  // namespace platform
