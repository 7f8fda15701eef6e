#include "platform/ui/widgets/Notification.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Panel.h"

namespace platform {

COMPONENT_FROM(Notification, Control, icon, title, text, kind)

namespace {
constexpr float chip = 44, before = 12, between = 10, after = 44, least = 56, comesFrom = 340;
}

Notification::Notification() {
    width = 312;
}

void Notification::Awake() {
    Button& close = GetObject().AddChild("Close").AddComponent<Button>();
    close.kind = ButtonKind::Ghost;
    close.isRound = true;
    close.icon = "close";
    close.iconSize = 16;
    close.tone = Style::dim;
    close.width = 28;
    close.height = 28;
    close.anchor = Anchor::TopRight;
    close.margin = Sides(12, 12);
    close.canFocus = false;
    closing_ = close.clicked.Subscribe([this] {
        closed.Raise();
        Leave();
    });
}

void Notification::OnEnable() {
    Widget::OnEnable();
    if (showAs != ControlState::Own) return;
    offset = vec2(comesFrom, 0);
    MoveTo(vec2(0), Style::notificationComes, Ease::OutBack);
}

void Notification::Leave(std::function<void()> done) {
    interactable = false;
    MoveTo(vec2(comesFrom, 0), Style::screenLeaves * 1.4f, Ease::InCubic, [this, done = std::move(done)] {
        GetObject().Destroy();
        if (done) done();
    });
}

vec2 Notification::MeasureContent(vec2 room) {
    const float inside = std::min(room.x, 312.f) - before - chip - between - after;
    title_.Set(title, {.size = 15, .bold = true, .maxLines = 2});
    text_.Set(text, {.size = 15, .lineHeight = 1.3f, .maxLines = 3});
    return {312, std::max(least, title_.Fit(inside).y + (text_.IsEmpty() ? 0 : text_.Fit(inside).y) + 12)};
}

void Notification::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    Panel::Paint(painter, box, Panel::CoatOf(Surface::Notification));
    const bool isTrouble = kind == NewsKind::Trouble;
    const Rect place{before, box.Centre().y - chip / 2, chip, chip};
    painter.Box(place, 14, isTrouble ? redTint : kind == NewsKind::Fact ? infoTint : sunTint);
    painter.Icon(icon.Get(), place.Centre(), 26, ink);
    const float left = place.Right() + between, inside = box.width - left - after;
    const float height = title_.Fit(inside).y + (text_.IsEmpty() ? 0 : text_.Fit(inside).y);
    const float top = box.Centre().y - height / 2;
    painter.Text(title_, {left, top}, isTrouble ? bad : ink);
    painter.Text(text_, {left, top + title_.GetSize().y}, dim);
}

}  // namespace platform
