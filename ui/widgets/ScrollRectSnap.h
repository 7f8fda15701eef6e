// A shelf of boxes in a row: one stands in the middle, bigger and in front. Drag it, press an arrow or click
// a box. Boxes that show more of themselves in the middle listen to `centred`.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}  // namespace platform

class ScrollRectSnap : public platform::Component {
public:
    platform::Ref<platform::Widget> ScreensContainer;  // its children are the boxes
    int StartingScreen = 0;
    float boxWidth = 300, resizeBoxPercentage = 1.8f, resizeBoxDecrease = .2f, resizeBoxDistance = 550;
    platform::Event<int> centred;  // the box that is or will be in the middle; -1 while it is dragged

    void Init();  // once the boxes are there
    void UpdateContent() { Init(); }
    void ButtonArrowPrevious() { GlideTo(lastTargetIndex - 1); }
    void ButtonArrowNext() { GlideTo(lastTargetIndex + 1); }
    int FindClosestFrom(float start) const;
    int GetCentred() const { return lastTargetIndex; }

    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    void OnEndDrag(platform::PointerEvent& event) override;
    void OnPointerClick(platform::PointerEvent& event) override;
    void Update() override;

private:
    void GlideTo(int index);
    void UpdateElementsSize();
    std::vector<platform::Ref<platform::Widget>> lElements;
    float place_ = 0;  // of the shelf, counted in boxes
    int lastTargetIndex = 0;
    bool _lerp = false;
};
