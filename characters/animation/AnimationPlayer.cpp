#include "characters/animation/AnimationPlayer.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AnimationPlayer, animToPlay, anim)

void AnimationPlayer::Start() {
    UNBUILT;
}
