/*
 * Turns pointer, key and stick input into a value between low and high, and paints it as a knob on
 * a groove. Each kind of input works out a wanted value and hands it to MoveTo, the one place that
 * rounds, limits, stores and reports it. A press of a key or gamepad also keeps the old value in
 * before_; as long as that is filled the slider counts as held, and OnBack can restore it.
 */
#include "platform/ui/widgets/Slider.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(Slider, Control, value, low, high, step, isStepped)

namespace {
constexpr float knob = 28, groove = 10;
}

Slider::Slider() {
    clickSound.clear();
}

vec2 Slider::MeasureContent(vec2 room) {
    return {200, knob};
}

float Slider::GetAmount() const {
    // An empty or reversed range gives 0 instead of a division by zero.
    return high > low ? std::clamp((value - low) / (high - low), 0.f, 1.f) : 0;
}

Rect Slider::FocusBox(Rect box) const {
    return {box.x + (box.width - knob) * GetAmount(), box.y + (box.height - knob) / 2, knob, knob};
}

void Slider::MoveTo(float to) {
    // Steps count from low: with low 0 and step .25, .6 becomes 2.4 steps, then 2, so .5. Rounding
    // can pass the end, as 1 does with step .6 (1.2), so the limits come afterwards.
    if (isStepped && step > 0) to = low + std::round((to - low) / step) * step;
    to = std::clamp(to, std::min(low.Get(), high.Get()), std::max(low.Get(), high.Get()));
    if (to == value) return;
    value = to;
    moved.Raise(to);
}

void Slider::OnClicked() {
    // A second press lets go and keeps the new value.
    before_ = IsHeld() ? std::nullopt : std::optional(value.Get());
    Changed();
}

bool Slider::OnBack() {
    const auto before = std::exchange(before_, std::nullopt);
    // Changed is needed even if the value is the old one already, since the knob's middle loses
    // its held colour.
    if (before) MoveTo(*before), Changed();
    return before.has_value();
}

void Slider::OnFocusChanged(bool focused) {
    if (!focused) before_.reset();
}

bool Slider::OnMove(Direction direction) {
    // While held, up and down count as used although they move nothing.
    if (direction == Direction::Up || direction == Direction::Down) return IsHeld();
    const float by = step > 0 ? step : (high - low) / 10;
    if (!IsDisabled()) MoveTo(value + (direction == Direction::Right ? by : -by));
    return true;
}

bool Slider::OnTilt(float right) {
    // A frame's small movement would mostly be rounded back to the same step, so a stepped slider
    // refuses the stick.
    if (IsDisabled() || isStepped) return false;
    MoveTo(value + (high - low) * right * Time::RealDelta());
    return true;
}

void Slider::Follow(const PointerEvent& event) {
    if (IsDisabled()) return;
    // The knob's centre stays half a knob away from both ends: at a width of 200 it has 172 to
    // travel, and a pointer at x = 100 gives (100 - 14) / 172 = .5.
    const float way = GetSize().x - knob;
    if (way > 0)
        MoveTo(low + (high - low) * std::clamp((ToLocal(event.position).x - knob / 2) / way, 0.f, 1.f));
}

void Slider::OnPointerDown(PointerEvent& event) {
    Control::OnPointerDown(event);
    if (event.used) Follow(event);
}
void Slider::TakeClick(PointerEvent& event) {
    event.used = true;
}
void Slider::OnBeginDrag(PointerEvent& event) {
    event.used = true;
}
void Slider::OnDrag(PointerEvent& event) {
    Follow(event);
}

void Slider::Paint(Painter& painter, const Rect& box) {
    using namespace Style;
    const Rect handle = FocusBox(box),
               track{box.x + knob / 2, box.Centre().y - groove / 2, box.width - knob, groove};
    if (IsDisabled()) painter.state.alpha *= .45f;
    painter.Box(track, round, ink.Alpha(.16f));
    painter.Box({track.x, track.y, track.width * GetAmount(), groove}, round, teal);
    painter.Shadow(handle, round, rest);
    painter.Box(handle, round, Mix(teal, tealHover, HoverAmount()));
    painter.Box(handle.Grown(-4), round, IsHeld() ? sun : white);
}

}  // namespace platform
