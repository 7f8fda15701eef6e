/*
 * Flips a switch on a click, keeps the others of its group in line, and supplies the sliding
 * amount for painting.
 */
#include "platform/ui/widgets/Switch.h"

#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT_FROM(Switch, Control, on)
COMPONENT(SwitchGroup, mayBeNone)

void Switch::OnClicked() {
    SwitchGroup* group = GetObject().FindComponentAbove<SwitchGroup>();
    if (group && on && !group->mayBeNone) return;
    if (group && !on)
        for (Switch* other : group->GetObject().FindComponents<Switch>())
            if (other != this && other->on) {
                // Setting the property raises no event, so it is raised here. The others go off,
                // and report it, before this one goes on.
                other->on = false;
                other->switched.Raise(false);
            }
    on = !on;
    switched.Raise(on);
}

float Switch::OnAmount() {
    if (amount_ < 0) {  // at first it is in its place at once, without sliding
        amount_ = on ? 1 : 0;
        target_ = on;
    }
    // Comparing with the last target also catches a change made by code. A change halfway starts
    // from the present amount, say .6, so nothing jumps.
    if (target_ != on) {
        target_ = on;
        GetTweens().Stop(tween_);
        tween_ = GetTweens().Start(Style::releaseTime, Ease::OutCubic,
                                   [this, from = amount_, to = on ? 1.f : 0.f](float t) {
                                       amount_ = from + (to - from) * t;
                                       Changed(false);
                                   });
    }
    return amount_;
}

}  // namespace platform
