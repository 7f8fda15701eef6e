#include "world/effects/AnimationEventListener.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AnimationEventListener)

void AnimationEventListener::Disable() {
    UNBUILT;
}
void AnimationEventListener::OnAnimationEvent(std::string_view, std::string_view) {
    UNBUILT;
}
