#include "platform/ui/widgets/ScrollView.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Flow.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(ScrollView, Widget, direction, hasBar)

namespace {
constexpr float notch = 72, barWidth = 8;
// Extra room beside the list, so that shadows and focus rings aren't cut off.
constexpr float shadowRoom = 12;
constexpr float slowsDown = 5;  // how fast the speed falls after a flick
}  // namespace

ScrollView::ScrollView() {
    layout = Layout::Column;
    takesPointer = true;
}

float ScrollView::GetEnd() const {
    return std::max(content_ - window_, 0.f);
}

vec2 ScrollView::MeasureContent(vec2 room) {
    vec2 inside = room;
    inside[Axis()] = endless;
    return glm::min(Widget::MeasureContent(inside), room);
}

void ScrollView::ArrangeChildren(const Rect& box) {
    vec2 room(box.width, box.height);
    window_ = room[Axis()];
    room[Axis()] = endless;
    const Rect whole{0, 0, room.x, room.y};
    const Rect inside = padding->Inside(whole);
    const Flow flow(*this, {inside.width, inside.height});
    content_ = flow.size[Axis()] + padding->Size()[Axis()];
    for (const Flow::Item& item : flow.items)
        PlaceChild(*item.widget,
                   {item.box.x + inside.x, item.box.y + inside.y, item.box.width, item.box.height});
    HoldPlace();
}

void ScrollView::HoldPlace() {
    place_ = std::clamp(place_, 0.f, GetEnd());
}

// ---------------------------------------------------------------- Scrolling

void ScrollView::SetPlace(float place) {
    place = std::clamp(place, 0.f, GetEnd());
    if (place == place_) return;
    place_ = place;
    Changed(false);
    scrolled.Raise(place_);
}

void ScrollView::ScrollTo(float place, float seconds) {
    GetCanvas();
    GetTweens().Stop(moving_);
    speed_ = 0;
    if (seconds <= 0) return SetPlace(place);
    moving_ = GetTweens().Start(seconds, Ease::OutCubic,
                                [this, from = place_, to = std::clamp(place, 0.f, GetEnd())](float t) {
                                    SetPlace(from + (to - from) * t);
                                });
}

void ScrollView::Reveal(const Widget& widget) {
    constexpr float around = 16;
    // Show the largest widget around this one that fits, so that a price is seen together with its product.
    const Widget* entry = &widget;
    for (const SceneObject* at = widget.GetObject().GetParent(); at && at != &GetObject();
         at = at->GetParent())
        if (const Widget* const larger = at->GetComponent<Widget>();
            larger && larger->GetSize()[Axis()] <= window_ - 2 * around)
            entry = larger;
    const Rect at = entry->GetPlaceIn(*this);
    const float from = (Axis() ? at.y : at.x) - place_, to = from + (Axis() ? at.height : at.width);
    // If `entry` is the widget itself, also scroll when only the room for its focus ring is missing.
    const float needed = entry == &widget ? around : 0;
    if (from < needed)
        ScrollTo(place_ + from - around, .15f);
    else if (to > window_ - needed)
        ScrollTo(place_ + to - window_ + around, .15f);
}

// Measures how fast the list is dragged. The speed is a mean over a short time, not that of the last frame,
// because the mouse may report several times within a frame, or not in each.
void ScrollView::MeasureSpeed() {
    constexpr float memory = .033f, still = .1f;  // seconds
    const float seconds = Time::RealDelta(), by = std::exchange(draggedBy_, 0);
    if (seconds <= 0) return;
    speed_ = Between(by / seconds, speed_, std::exp(-seconds / memory));
    heldStill_ = by == 0 ? heldStill_ + seconds : 0;
    if (heldStill_ >= still) speed_ = 0;
}

void ScrollView::Update() {
    if (isDragged_) return MeasureSpeed();
    if (std::abs(speed_) < 5) return;
    SetPlace(place_ + speed_ * Time::RealDelta());
    speed_ *= std::exp(-slowsDown * Time::RealDelta());
}

void ScrollView::OnScroll(PointerEvent& event) {
    const float by = event.scroll.y != 0 ? -event.scroll.y : event.scroll.x;
    if (GetEnd() <= 0 || by == 0) return;
    event.used = true;
    ScrollTo(place_ + by * notch);
}

Rect ScrollView::Handle(const Rect& box) const {
    if (GetEnd() <= 0 || !hasBar) return {};
    const float length = std::max(window_ * window_ / content_, 32.f),
                at = (window_ - length) * place_ / GetEnd();
    return Axis() ? Rect{box.Right() - barWidth, box.y + at, barWidth, length}
                  : Rect{box.x + at, box.Bottom() - barWidth, length, barWidth};
}

void ScrollView::OnPointerDown(PointerEvent& event) {
    const vec2 size = GetSize();
    isHandleHeld_ = Handle({0, 0, size.x, size.y}).Grown(4).Contains(ToLocal(event.position));
    speed_ = 0;
    GetTweens().Stop(moving_);
}

void ScrollView::OnBeginDrag(PointerEvent& event) {
    if (GetEnd() <= 0 || event.button != PointerEvent::Button::Left) return;
    event.used = isDragged_ = true;
    draggedBy_ = 0;
}

void ScrollView::OnDrag(PointerEvent& event) {
    const Canvas* canvas = GetCanvas();
    if (!canvas) return;
    const float moved = event.movement[Axis()] / canvas->GetScale();
    const float by = isHandleHeld_ ? moved * content_ / window_ : -moved;
    SetPlace(place_ + by);
    if (!isHandleHeld_) draggedBy_ += by;
}

void ScrollView::OnEndDrag(PointerEvent& event) {
    if (speed_ == 0) MeasureSpeed();  // at a low frame rate, a quick flick begins and ends within one frame
    isDragged_ = isHandleHeld_ = false;
}

// ---------------------------------------------------------------- Painting

void ScrollView::Paint(Painter& painter, const Rect& box) {
    painter.Clip(Axis() ? Rect{box.x - shadowRoom, box.y, box.width + 2 * shadowRoom, box.height}
                        : Rect{box.x, box.y - shadowRoom, box.width, box.height + 2 * shadowRoom});
    painter.Shift(Axis() ? vec2(0, -place_) : vec2(-place_, 0));
}

void ScrollView::PaintAbove(Painter& painter, const Rect& box) {
    painter.Shift(Axis() ? vec2(0, place_) : vec2(place_, 0));
    const Rect handle = Handle(box);
    if (handle.width <= 0) return;
    const Rect track =
        Axis() ? Rect{handle.x, box.y, barWidth, box.height} : Rect{box.x, handle.y, box.width, barWidth};
    painter.Box(track, round, Style::ink.Alpha(.12f));
    painter.Box(handle, round, Style::dim);
}

}  // namespace platform
