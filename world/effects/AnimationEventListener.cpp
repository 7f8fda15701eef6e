#include "world/effects/AnimationEventListener.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(AnimationEventListener)

void AnimationEventListener::Disable() {
    GetObject().SetActive(false);
}
void AnimationEventListener::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "Disable") Disable();
}
