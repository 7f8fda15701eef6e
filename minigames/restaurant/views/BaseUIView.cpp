/*
 * Blends the colour for the time left in two halves that meet at yellow: .75 lies midway between
 * yellow and green.
 */
#include "minigames/restaurant/views/BaseUIView.h"

#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(BaseUIView)

Tone BaseUIView::ToneOfTimeLeft(float part) {
    return part > .5f ? Mix(Style::sun, Style::goodFill, 2 * part - 1)
                      : Mix(Style::badFill, Style::sun, 2 * part);
}
