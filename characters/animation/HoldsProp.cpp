#include "characters/animation/HoldsProp.h"

#include "characters/avatar/BipedBones.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(HoldsProp, prop, inBothHands)

void HoldsProp::OnStateEnter(Animator&, const Animator::State&, int) {
    const BipedBones* bones = GetObject().FindComponent<BipedBones>();
    if (held_ || !bones) return;
    held_ = World::Get().Instantiate(prop, (inBothHands ? bones->padBone : bones->handBoneR).Get());
}

void HoldsProp::OnStateExit(Animator&, const Animator::State&, int) {
    if (held_) held_->Destroy();
    held_ = nullptr;
}
