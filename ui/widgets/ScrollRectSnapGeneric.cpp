/*
 * Init records where boxes begin, and FindClosestFrom searches those places, so Init must run
 * again when the layout changes.
 */
#include "ui/widgets/ScrollRectSnapGeneric.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(ScrollRectSnapGeneric, ScreensContainer, visibleElements)

void ScrollRectSnapGeneric::Init() {
    _positions.clear();
    const auto& boxes = ScreensContainer->GetChildWidgets();
    // Added on the left, since subtracting from the unsigned size could wrap round.
    for (std::size_t i = 0; i + std::size_t(visibleElements) < boxes.size(); ++i)
        _positions.push_back(boxes[i]->GetRect().x);
}

// On a tie the earlier place wins; with none recorded the answer is 0.
float ScrollRectSnapGeneric::FindClosestFrom(float start) const {
    float best = 0, distance = std::numeric_limits<float>::max();
    for (const float place : _positions)
        if (std::abs(start - place) < distance) best = place, distance = std::abs(start - place);
    return best;
}
