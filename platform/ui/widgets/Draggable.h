// Drag and drop. What carries a Draggable follows the pointer, above everything; released over a DropArea it
// is offered to it, and else glides home.
//     <Panel name="clip"><Draggable/></Panel>     <Panel name="timeline"><DropArea/></Panel>
//     area->dropped.Subscribe([](Draggable& clip) { clip.GetObject().SetParent(timeline, false); });
#pragma once
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "platform/ui/Widget.h"

namespace platform {

class Draggable : public Component {
public:
    Event<> picked;        // a drag begins
    Event<bool> released;  // was it taken?
    bool mayBePicked = true;

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;
    void OnDisable() override;

private:
    friend class DropArea;
    Widget& GetWidget() const { return GetObject().NeedComponent<Widget>(); }
    bool isTaken_ = false;
};

class DropArea : public Component {
public:
    Event<Draggable&> dropped;
    std::function<bool(Draggable&)> accepts;  // none: everything
    bool keeps = false;                       // what is dropped becomes its child by itself
    void OnDrop(PointerEvent& event) override;
};

}  // namespace platform
