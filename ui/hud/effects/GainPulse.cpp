#include "ui/hud/effects/GainPulse.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(GainPulse)

void GainPulse::Play(bool good) {
    Widget* const widget = GetObject().GetComponent<Widget>();
    if (!widget || !IsActive()) return;
    widget->ScaleTo(good ? 1.16f : .88f, Style::hoverTime, Ease::OutCubic, [self = Ref<Widget>(widget)] {
        if (self) self->ScaleTo(1, .3f, Ease::OutBack);
    });
}
