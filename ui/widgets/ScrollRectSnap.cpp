/*
 * Keeps the shelf's position as a fraction, place_, and lays out the boxes from it. Init collects
 * the boxes and must run again when they change. Dragging moves place_ directly; letting go, a
 * click or an arrow picks a whole index, and Update then glides towards it.
 */
#include "ui/widgets/ScrollRectSnap.h"

#include <cmath>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Canvas.h"

using namespace platform;

COMPONENT(ScrollRectSnap, ScreensContainer, StartingScreen, boxWidth, resizeBoxPercentage, resizeBoxDecrease,
          resizeBoxDistance)

void ScrollRectSnap::Init() {
    lElements.clear();
    for (Widget* box : ScreensContainer->GetChildWidgets()) lElements.emplace_back(box);
    if (lElements.empty()) return;
    // Clamped because the shelf may have fewer boxes than at the last Init.
    StartingScreen = std::clamp(StartingScreen, 0, int(lElements.size()) - 1);
    place_ = float(lastTargetIndex = StartingScreen);
    _lerp = false;
    UpdateElementsSize();
    centred.Raise(lastTargetIndex);
}

void ScrollRectSnap::UpdateElementsSize() {
    // With the defaults the reach is 1650: a box is opaque up to 1237.5 from the middle, then
    // fades to nothing at 1650.
    const float reach = 3 * resizeBoxDistance;
    for (std::size_t i = 0; i < lElements.size(); ++i) {
        if (!lElements[i]) continue;
        Widget& box = *lElements[i];
        const float distance = std::abs(float(i) - place_) * boxWidth;
        box.anchor = Anchor::Centre;
        box.offset = vec2((float(i) - place_) * boxWidth, 0);
        box.alpha = std::clamp((reach - distance) * 4 / reach, 0.f, 1.f);
        box.scale =
            distance < reach ? resizeBoxPercentage - resizeBoxDecrease * distance / resizeBoxDistance : 1;
        // The middle box gets depth 5, its neighbours 3 and the next ones 1, so nearer boxes cover
        // farther ones.
        box.depth = 5 - int(std::floor(2 * distance / boxWidth));
    }
}

// 2.5 gives 2 and 2.6 gives 3. The inner max keeps the upper bound from falling below 0 on an
// empty shelf.
int ScrollRectSnap::FindClosestFrom(float start) const {
    return std::clamp(int(std::ceil(start - .5f)), 0,
                      std::max(int(lElements.size()) - 1, 0));  // halfway: the lower one
}

void ScrollRectSnap::GlideTo(int index) {
    if (lElements.empty()) return;
    // StartingScreen follows along, so a later Init opens on the same box.
    StartingScreen = lastTargetIndex = std::clamp(index, 0, int(lElements.size()) - 1);
    _lerp = true;
    centred.Raise(lastTargetIndex);
}

void ScrollRectSnap::Update() {
    if (!_lerp) return;
    // The step is capped at the whole remaining way, so a slow frame can't overshoot.
    place_ += (float(lastTargetIndex) - place_) * std::min(Time::RealDelta() * 10, 1.f);
    // Each step covers only a part of the rest, so the last bit is closed by hand to let the glide
    // end.
    if (std::abs(float(lastTargetIndex) - place_) < .001f) {
        place_ = float(lastTargetIndex);
        _lerp = false;
    }
    UpdateElementsSize();
}

void ScrollRectSnap::OnBeginDrag(PointerEvent& event) {
    event.used = true;
    // Otherwise Update would pull against the pointer.
    _lerp = false;
    centred.Raise(-1);
}
void ScrollRectSnap::OnDrag(PointerEvent& event) {
    // Pixels become canvas units, then boxes. Five boxes allow -0.5 to 4.5, half a box past either
    // end.
    place_ = std::clamp(place_ - event.movement.x / ScreensContainer->GetCanvas()->GetScale() / boxWidth,
                        -.5f, float(lElements.size()) - .5f);
    UpdateElementsSize();
}
void ScrollRectSnap::OnEndDrag(PointerEvent&) {
    GlideTo(FindClosestFrom(place_));
}

void ScrollRectSnap::OnPointerClick(PointerEvent& event) {
    if (event.button != PointerEvent::Button::Left) return;
    const Widget& shelf = *ScreensContainer;
    // A click 310 units right of the middle, with boxes 300 wide, is 1.03 boxes on and picks the
    // next one.
    GlideTo(FindClosestFrom(place_ + (shelf.ToLocal(event.position).x - shelf.GetSize().x / 2) / boxWidth));
}
