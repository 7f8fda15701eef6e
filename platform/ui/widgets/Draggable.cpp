#include "platform/ui/widgets/Draggable.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Canvas.h"

namespace platform {

COMPONENT(Draggable, mayBePicked)
COMPONENT(DropArea, keeps)

namespace {
constexpr float raised = 1.06f;  // scale while it is dragged, as if it were lifted
}

void Draggable::OnBeginDrag(PointerEvent& event) {
    if (!mayBePicked || event.button != PointerEvent::Button::Left) return;
    event.used = true;
    isTaken_ = false;
    Widget& widget = GetWidget();
    widget.GetTweens().StopAll();
    widget.onTop = true;
    widget.ignoresPointer = true;  // so that the widget below the pointer is found
    widget.ScaleTo(raised, .1f);
    picked.Raise();
}

void Draggable::OnDrag(PointerEvent& event) {
    Widget& widget = GetWidget();
    if (const Canvas* canvas = widget.GetCanvas())
        widget.offset = widget.offset.Get() + event.movement / canvas->GetScale();
}

void Draggable::OnEndDrag(PointerEvent&) {
    Widget& widget = GetWidget();
    widget.ignoresPointer = false;
    widget.ScaleTo(1, .12f);
    if (isTaken_) {
        widget.offset = vec2(0);
        widget.onTop = false;
    } else {
        widget.MoveTo(vec2(0), .2f, Ease::OutCubic, [&widget] { widget.onTop = false; });
    }
    released.Raise(isTaken_);
}

// A widget that is hidden during the drag isn't told when the drag ends, so it goes home at once.
void Draggable::OnDisable() {
    Widget& widget = GetWidget();
    widget.ignoresPointer = false;
    widget.onTop = false;
    widget.ScaleTo(1, 0);
    widget.MoveTo(vec2(0), 0);
}

void DropArea::OnDrop(PointerEvent& event) {
    Draggable* item = event.dragged ? event.dragged->GetComponent<Draggable>() : nullptr;
    if (!item || (accepts && !accepts(*item))) return;
    event.used = item->isTaken_ = true;
    if (keeps) item->GetObject().SetParent(GetObject(), false);
    dropped.Raise(*item);
}

}  // namespace platform
