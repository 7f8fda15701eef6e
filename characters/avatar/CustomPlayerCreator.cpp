#include "characters/avatar/CustomPlayerCreator.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CustomPlayerCreator, customizer, anim, animation_start, data)

void CustomPlayerCreator::Start() {
    UNBUILT;
}
