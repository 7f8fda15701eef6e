// A window on something longer: wheel, drag, bar, keys. Its children are laid out as in any widget.
//     <ScrollView layout="Column" gap="8" width="fill" height="fill"> ... </ScrollView>
#pragma once
#include "platform/core/Event.h"
#include "platform/ui/Widget.h"

namespace platform {

ENUM(ScrollDirection, int, Vertical, Horizontal)

class ScrollView : public Widget {
public:
    ScrollView();

    Property<ScrollDirection> direction{this};
    Look<bool> hasBar{this, true};
    Event<float> scrolled;  // with the place

    float GetPlace() const { return place_; }  // design pixels from the start
    float GetEnd() const;                      // the last place
    void ScrollTo(float place, float seconds = 0);
    void Reveal(const Widget& widget);  // scrolls just enough that all of it shows

    void Update() override;
    void OnScroll(PointerEvent& event) override;
    void OnPointerDown(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    vec2 MeasureContent(vec2 room) override;
    void ArrangeChildren(const Rect& box) override;
    void Paint(Painter& painter, const Rect& box) override;
    void PaintAbove(Painter& painter, const Rect& box) override;
    void HoldPlace();  // within what there is; after the content changed
    int Axis() const { return direction == ScrollDirection::Vertical ? 1 : 0; }
    float content_ = 0, window_ = 0;  // lengths along its direction

private:
    Rect Handle(const Rect& box) const;  // of the bar
    void SetPlace(float place);
    void MeasureSpeed();
    float place_ = 0, speed_ = 0;
    float draggedBy_ = 0, heldStill_ = 0;  // in this frame; for so many seconds
    bool isDragged_ = false, isHandleHeld_ = false;
    Tweens::Id moving_ = 0;
};

}  // namespace platform
