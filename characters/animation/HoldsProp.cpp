#include "characters/animation/HoldsProp.h"

#include "characters/avatar/BipedBones.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(HoldsProp, prop, inBothHands, inLeftHand)

void HoldsProp::OnStateEnter(Animator&, const Animator::State&, int) {
    const BipedBones* bones = GetObject().FindComponent<BipedBones>();
    if (held_ || !bones) return;
    const BipedBones::Bone& hand = inBothHands  ? bones->padBone
                                   : inLeftHand ? bones->handBoneL
                                                : bones->handBoneR;
    held_ = World::Get().Instantiate(prop, hand.Get());
}

void HoldsProp::OnStateExit(Animator&, const Animator::State&, int) {
    if (held_) held_->Destroy();
    held_ = nullptr;
}
