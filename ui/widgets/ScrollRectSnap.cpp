#include "ui/widgets/ScrollRectSnap.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(ScrollRectSnap, ScreensContainer, StartingScreen, boxWidth, resizeBoxPercentage, resizeBoxDecrease,
          resizeBoxDistance)

void ScrollRectSnap::Init() {
    UNBUILT;
}
void ScrollRectSnap::UpdateContent() {
    UNBUILT;
}
void ScrollRectSnap::ButtonArrowPrevious() {
    UNBUILT;
}
void ScrollRectSnap::ButtonArrowNext() {
    UNBUILT;
}
void ScrollRectSnap::OnBeginDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void ScrollRectSnap::OnDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void ScrollRectSnap::OnEndDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void ScrollRectSnap::OnPointerClick(platform::PointerEvent& event) {
    UNBUILT;
}
void ScrollRectSnap::Update() {
    UNBUILT;
}
float ScrollRectSnap::FindClosestFrom(float start) {
    return UNBUILT;
}
void ScrollRectSnap::UpdateElementsSize() {
    UNBUILT;
}
void ScrollRectSnap::UpdateShowDownBoxes() {
    UNBUILT;
}
