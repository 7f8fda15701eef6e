#include "characters/animation/AnimationPlayer.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(AnimationPlayer, animToPlay, anim)

void AnimationPlayer::Start() {
    if (!anim) anim = GetObject().GetComponent<platform::Animator>();
    if (anim) anim->Play(animToPlay);
}
