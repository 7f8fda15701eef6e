#include "world/effects/EmoticonOut.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(EmoticonOut)

void EmoticonOut::emoticonDentro() {
    Raise("emoticonIn");
}
void EmoticonOut::emoticonFuera() {
    Raise("emoticonOut");
}
// The first animator is its own.
void EmoticonOut::Raise(std::string_view flag) {
    const auto animators = GetObject().FindComponents<Animator>();
    if (animators.size() < 2) return;
    anim = animators[1];
    anim->SetFlag(flag, true);
}
