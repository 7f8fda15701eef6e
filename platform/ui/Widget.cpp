/*
 * Lays out widgets in two passes and tells where they stand on the screen. Measure finds the size
 * a widget wants in a given room, asking Flow about its children; Place then fixes its box and
 * hands each child its own. Boxes count from the parent's corner, while places on the screen come
 * from seen_. GetCanvas refreshes the canvas before these are read, because both may be stale
 * until then. Animations write to the look fields through tweens.
 */
#include "platform/ui/Widget.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Flow.h"
#include "platform/ui/Seen.h"

namespace platform {

COMPONENT(Widget, width, height, minWidth, minHeight, maxWidth, maxHeight, keepsContent, margin, anchor,
          floating, layout, padding, gap, rowGap, columns, align, spread, clip, clipRadius, offset, scale,
          turn, pivot, alpha, grey, depth, onTop, accent, interactable, takesPointer, ignoresPointer, tooltip)

void TellChanged(Widget& widget, bool layoutToo) {
    widget.Changed(layoutToo);
}

// The header only declares Seen, and unique_ptr needs the whole type to delete it, so both of
// these stand here, where Seen.h is included.
Widget::Widget() : seen_(std::make_unique<Seen>()) {}
Widget::~Widget() = default;

void Widget::Changed(bool layoutToo) {
    Canvas* canvas = canvas_.Get();
    if (!canvas) return;
    canvas->lookIsStale_ = true;
    // Or-ed, so that a mere change of look doesn't undo a new layout that is still due.
    canvas->layoutIsStale_ |= layoutToo;
}

void Widget::OnEnable() {
    Canvas::WidgetsChanged();
}
void Widget::OnDisable() {
    Canvas::WidgetsChanged();
}

// ---------------------------------------------------------------- Measuring

vec2 Widget::Measure(vec2 room) {
    for (const Measured& known : measured_)
        if (known.room == room) return known.size;
    // -1 means that the content decides. 50 percent of a room of 300 is 150, but a share of an
    // endless room has no meaning and gives -1.
    const auto fixed = [](const Length& length, float room) {
        if (length.kind == Length::Kind::Pixels) return length.amount;
        return length.kind == Length::Kind::Percent && room < endless / 2 ? room * length.amount / 100 : -1;
    };
    const vec2 wanted(fixed(width, room.x), fixed(height, room.y)), low(minWidth.Get(), minHeight.Get()),
        high(maxWidth.Get(), maxHeight.Get());
    vec2 inside = room, size = wanted;
    for (const int axis : {0, 1}) {
        if (high[axis] > 0) inside[axis] = std::min(inside[axis], high[axis]);
        if (wanted[axis] >= 0) inside[axis] = wanted[axis];
    }
    // The content is measured if even one axis is open, with a given axis as its room, so that a
    // text of fixed width can find its height.
    if (wanted.x < 0 || wanted.y < 0) size = MeasureContent(inside);
    for (const int axis : {0, 1}) {
        if (wanted[axis] >= 0)
            size[axis] = wanted[axis];
        else if (high[axis] > 0)
            size[axis] = std::min(size[axis], high[axis]);
        // The lower limit comes last and wins: with a maximum of 100 and a minimum of 120 the size
        // is 120.
        size[axis] = std::max(size[axis], low[axis]);
    }
    measured_[1] = measured_[0];
    measured_[0] = {room, size};
    return size;
}

vec2 Widget::MeasureContent(vec2 room) {
    const vec2 around = padding->Size() + OwnPart(room).Size();
    return children_.empty() ? around : Flow(*this, room - around).size + around;
}

vec2 Widget::ChildrenSize() const {
    return children_.empty() ? vec2(0) : Flow(*this, vec2(endless)).size;
}

void Widget::Place(const Rect& box) {
    box_ = box;
    ArrangeChildren({0, 0, box.width, box.height});
}

void Widget::ArrangeChildren(const Rect& box) {
    // Takes off the padding and own part that MeasureContent adds; an override of one has to match
    // the other.
    const Rect inside = OwnPart({box.width, box.height}).Inside(padding->Inside(box));
    if (children_.empty()) return;
    for (const Flow::Item& item : Flow(*this, {inside.width, inside.height}).items)
        item.widget->Place({item.box.x + inside.x, item.box.y + inside.y, item.box.width, item.box.height});
}

bool Widget::Hits(vec2 point, const Rect& box) const {
    return box.Contains(point);
}

// ---------------------------------------------------------------- Place and look on the screen

Canvas* Widget::GetCanvas() const {
    Canvas* canvas = canvas_ ? canvas_.Get() : GetObject().FindComponentAbove<Canvas>();
    if (canvas) canvas->Refresh();
    return canvas;
}

vec2 Widget::GetSize() const {
    GetCanvas();
    return {box_.width, box_.height};
}

Rect Widget::GetPlaceIn(const Widget& ancestor) const {
    const vec2 size = GetSize();
    vec2 at(0);
    // Adds up the boxes on the way to the ancestor, without the ancestor's own. Offset, scale and
    // turn don't count.
    for (const SceneObject* object = &GetObject(); object && object != &ancestor.GetObject();
         object = object->GetParent())
        if (const Widget* widget = object->GetComponent<Widget>()) at += vec2(widget->box_.x, widget->box_.y);
    return {at.x, at.y, size.x, size.y};
}

// The upright box around the four corners: a square of 100 pixels turned by 45 degrees gives about
// 141 by 141.
Rect Widget::GetScreenRect() const {
    const vec2 size = GetSize();
    vec2 low(1e9f), high(-1e9f);
    for (const vec2 corner : {vec2(0), vec2(size.x, 0), vec2(0, size.y), size}) {
        const vec2 at = seen_->state.origin + seen_->state.turn * (corner * seen_->scale);
        low = glm::min(low, at);
        high = glm::max(high, at);
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

Rect Widget::GetRect() const {
    const Rect pixels = GetScreenRect();
    const float scale = seen_->scale;
    return {pixels.x / scale, pixels.y / scale, pixels.width / scale, pixels.height / scale};
}

vec2 Widget::ToLocal(vec2 pixels) const {
    GetCanvas();
    return seen_->ToLocal(pixels);
}

bool Widget::IsVisible() const {
    const Canvas* canvas = IsActive() ? GetCanvas() : nullptr;
    // GetCanvas has refreshed by now. If paint still differs from the canvas' value, seen_ is left
    // from an earlier painting.
    if (!canvas || seen_->paint != canvas->GetPaints() || seen_->state.alpha <= .01f) return false;
    return GetScreenRect().Overlaps(seen_->state.clip);
}

bool Widget::IsUsable() const {
    return IsActive() && GetCanvas() && seen_->isUsable;
}

// ---------------------------------------------------------------- Animations

template <class T, class Field>
void Widget::Move(Field& field, T to, Motion& motion, float seconds, Ease ease, std::function<void()> done,
                  float delay) {
    GetTweens().Stop(motion);  // stop the old animation; the new one begins from the present value
    const T from = field;
    // Without a duration the value is set at once, whatever the delay, and done runs before this
    // returns.
    if (seconds <= 0) {
        field = to;
        if (done) done();
        return;
    }
    motion = GetTweens().Start(seconds, ease, [&field, from, to](float t) { field = from + (to - from) * t; },
                               std::move(done), {delay, true});
}

// Fading, moving and scaling each have a motion of their own, so they run side by side, and a new
// one replaces only its own kind.
void Widget::FadeTo(float to, float seconds, std::function<void()> done) {
    Move(alpha, to, fading_, seconds, Ease::Linear, std::move(done));
}
void Widget::MoveTo(vec2 to, float seconds, Ease ease, std::function<void()> done) {
    Move(offset, to, moving_, seconds, ease, std::move(done));
}
void Widget::ScaleTo(float to, float seconds, Ease ease, std::function<void()> done) {
    Move(scale, to, scaling_, seconds, ease, std::move(done));
}

void Widget::Appear(float delay) {
    // Both start values are set before Move, which reads them as its beginning, so the widget is
    // clear during the delay, too.
    alpha = 0;
    offset = vec2(0, Style::screenRises);
    Move(alpha, 1.f, fading_, Style::screenFades, Ease::Linear, {}, delay);
    Move(offset, vec2(0), moving_, Style::screenComes, Ease::OutCubic, {}, delay);
}

}  // namespace platform
