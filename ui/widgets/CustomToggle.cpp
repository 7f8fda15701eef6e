/*
 * Keeps one of two directions and shows it on a pair of check marks and labels. Code may set the
 * direction at any time, while a press has to pass both locks in OnButtonPress.
 */
#include "ui/widgets/CustomToggle.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

using namespace platform;

COMPONENT(CustomToggle, checkmarks, labels, colorLabelDefault, colorLabelDisabled, colorLabelActive)

void CustomToggle::Awake() {
    RecalculateVisuals();
}

void CustomToggle::SetDirection(int direction) {
    _direction = direction;
    RecalculateVisuals();
}
void CustomToggle::SetInteractable(bool on) {
    _interactable = on;
    RecalculateVisuals();
}
// A direction other than 0 is chosen at once and then held against presses; 0 lifts the hold and
// keeps the current direction.
void CustomToggle::SetDirectionInteractable(int direction) {
    _directionInteractable = direction;
    if (direction != 0) SetDirection(direction);
}
void CustomToggle::OnButtonPress() {
    // The directions are -1 and 1, so changing the sign picks the other one.
    if (_interactable && _directionInteractable == 0) SetDirection(-_direction);
}

void CustomToggle::RecalculateVisuals() {
    // Index 0 belongs to -1 and index 1 to 1, so check marks and labels must be listed in that
    // order.
    const std::size_t chosen = _direction > 0 ? 1 : 0;
    for (std::size_t side = 0; side < 2; ++side) {
        if (side < checkmarks.size()) checkmarks[side]->SetActive(side == chosen);
        if (side < labels.size())
            labels[side]->tone = side == chosen                ? colorLabelActive
                                 : _directionInteractable != 0 ? colorLabelDisabled
                                                               : colorLabelDefault;
    }
}
