#include "platform/ui/widgets/Popup.h"

#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Panel.h"

namespace platform {

COMPONENT_FROM(Popup, Widget, icon, title, text, tint, veil, ignoresFor)

namespace {
constexpr float side = 36, bottom = 32, medallion = 112, medallionAbove = 52, aboveTitle = 68, between = 12;
constexpr float busyAlpha = .6f;

// Says if the full stop after this text may belong to its last number, as in the German "5. Januar".
bool EndsWithOrdinal(std::string_view text) {
    const std::string_view word = text.substr(text.find_last_of(' ') + 1);
    return !word.empty() && word.size() <= 2 && word.find_first_not_of("0123456789") == word.npos;
}
// Says if the end of this text lies between the quotation marks of any language.
bool IsWithinQuotes(std::string_view text) {
    static constexpr std::u32string_view marks = U"“”„«»「」『』《》";
    bool isWithin = false;
    for (std::size_t at = 0; at < text.size();)
        if (marks.find(Letters::Next(text, at)) != marks.npos) isWithin = !isWithin;
    return isWithin;
}
}  // namespace

Popup::Popup() {
    width = 500;
    anchor = Anchor::Centre;
    floating = true;
    takesPointer = true;
    layout = Layout::Row;
    Widget::gap = 24;
}

// The first sentence becomes the title, if it isn't too long. Japanese and Chinese put no blank after it.
void Popup::Say(std::string_view message) {
    constexpr std::size_t longestTitle = 60;  // letters, about two lines
    std::size_t split = message.size();
    for (const std::string_view end : {". ", "? ", "! ", "。", "？", "！"}) {
        std::size_t at = message.find(end);
        while (at != message.npos && (IsWithinQuotes(message.substr(0, at)) ||
                                      (end == ". " && EndsWithOrdinal(message.substr(0, at)))))
            at = message.find(end, at + 1);
        if (at != message.npos) split = std::min(split, at + end.size() - (end.ends_with(' ') ? 1 : 0));
    }
    if (Letters::Count(message.substr(0, split)) > longestTitle) split = 0;
    std::string_view first = message.substr(0, split);
    for (const std::string_view stop : {".", "。"})
        if (first.ends_with(stop)) first.remove_suffix(stop.size());
    title = std::string(first);
    text = std::string(Trim(message.substr(split)));
}

void Popup::OnEnable() {
    Widget::OnEnable();
    scale = Style::popupFrom;
    alpha = 0;
    const bool goesOn = Time::Frame() - closedIn_ <= 1;
    if (!goesOn) shown_ = 0;  // the veil stays between the sentences of a speech
    isBusy_ = true;
    ScaleTo(1);
    FadeTo(1, .1f);
    GetTweens().Stop(veiling_);
    veiling_ = GetTweens().Start(Style::popupComes, Ease::OutCubic,
                                 [this, veilWas = shown_](float t) { shown_ = std::max(t, veilWas); });
    CallLater(0, [this] {
        Focus::Enter(*this);
        FocusAnswer();
    });
    for (Control* control : GetObject().FindComponents<Control>()) control->alpha = busyAlpha;
    GetTweens().Start(
        ignoresFor, Ease::Linear, [](float) {},
        [this] {
            isBusy_ = false;
            for (Control* control : GetObject().FindComponents<Control>())
                control->FadeTo(1, Style::hoverTime);
        });
}

// Puts the focus on the first button of the kind `Go`, or else on the first control that can have the focus.
void Popup::FocusAnswer() {
    for (Button* button : GetObject().FindComponents<Button>(false))
        if (button->kind == ButtonKind::Go && button->canFocus) return Focus::Set(button);
    const std::vector<Control*> controls = GetObject().FindComponents<Control>(false);
    const auto first = std::ranges::find_if(controls, [](const Control* one) { return one->canFocus.Get(); });
    if (first != controls.end()) Focus::Set(*first);
}

void Popup::OnDisable() {
    closedIn_ = Time::Frame();
    Focus::Leave(*this);
    Widget::OnDisable();
}

Sides Popup::OwnPart(vec2 room) {
    title_.Set(title, {.size = 30, .bold = true, .lineHeight = 1.15f, .align = 1});
    text_.Set(text, {.size = 18, .lineHeight = 1.35f, .align = 1});
    const float inside = std::min(room.x, 1e5f) - 2 * side;
    float top = icon->empty() ? side : aboveTitle;
    if (!title_.IsEmpty()) top += title_.Fit(inside).y + between;
    if (!text_.IsEmpty()) top += text_.Fit(inside).y + between;
    return {top + (title_.IsEmpty() && text_.IsEmpty() ? 0 : between), side, bottom, side};
}

void Popup::Paint(Painter& painter, const Rect& box) {
    // Paint the veil over the whole canvas. It doesn't move or grow with the popup.
    const Painter::State before = painter.state;
    if (const Canvas* canvas = GetObject().FindComponentAbove<Canvas>()) {
        painter.state = {};
        painter.state.clip = before.clip;
        painter.state.alpha = shown_;
        const vec2 size = canvas->GetCanvasSize();
        painter.Box({0, 0, size.x, size.y}, 0, veil);
        painter.state = before;
    }
    Panel::Paint(painter, box, Panel::CoatOf(Surface::Popup));
    float top = side;
    if (!icon->empty()) {
        const Rect disc{box.Centre().x - medallion / 2, box.y - medallionAbove, medallion, medallion};
        painter.Shadow(disc, round, Style::raised);
        painter.Box(disc, round, Style::white);
        painter.Box(disc.Grown(-9), round, tint);
        painter.Icon(icon.Get(), disc.Centre(), 54, Style::ink);
        top = aboveTitle;
    }
    const float inside = box.width - 2 * side;
    if (!title_.IsEmpty()) {
        title_.Fit(inside);
        painter.Text(title_, {side, top}, Style::ink);
        top += title_.GetSize().y + between;
    }
    text_.Fit(inside);
    painter.Text(text_, {side, top}, Style::ink);
}

}  // namespace platform
