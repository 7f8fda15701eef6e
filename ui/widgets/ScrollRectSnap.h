// A shelf of boxes in a row: one stands in the middle, bigger and in front.
#pragma once
#include <vector>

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

    void Init();
    void UpdateContent();
    void ButtonArrowPrevious();
    void ButtonArrowNext();
    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    void OnEndDrag(platform::PointerEvent& event) override;
    void OnPointerClick(platform::PointerEvent& event) override;
    void Update() override;

private:
    float FindClosestFrom(float start);
    void UpdateElementsSize();
    void UpdateShowDownBoxes();
    std::vector<platform::Ref<platform::Widget>> lElements;
    std::vector<float> _positions;
    float _lerp_target = 0, place_ = 0;
    int lastTargetIndex = 0;
    bool _lerp = false;
    double m_LastDragTime = 0;
};
