#include "tools/scenes/AnimChange.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AnimChange, anim)

void AnimChange::Update() {
    UNBUILT;
}
