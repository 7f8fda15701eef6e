#include "tools/scenes/AnimChange.h"

#include "platform/animation/Animator.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(AnimChange, anim)

void AnimChange::Update() {
    if (!Input::WasReleased(Input::MouseButton::Left)) return;
    anim->Play(change ? "state1" : "state2");
    change = !change;
}
