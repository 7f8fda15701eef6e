/*
 * Makes a prop when an animation state begins, lets it come up from below the chosen hand, and
 * destroys it when the state ends; held_ is the reference through which entering, passing on and
 * leaving find it.
 */
#include "characters/animation/HoldsProp.h"

#include "characters/animation/ChangesHands.h"
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

using namespace platform;

static constexpr float fromBelow = .15f;  // metres below the hand, where the prop appears

COMPONENT(HoldsProp, prop, inBothHands, inLeftHand)

void HoldsProp::OnStateEnter(Animator&, const Animator::State&, int) {
    const BipedBones* bones = GetObject().FindComponent<BipedBones>();
    if (held_ || !bones) return;
    // inBothHands wins if inLeftHand is set as well.
    const BipedBones::Bone& hand = inBothHands  ? bones->padBone
                                   : inLeftHand ? bones->handBoneL
                                                : bones->handBoneR;
    held_ = World::Get().Instantiate(prop, hand.Get());
    // Read before the shift and the shrinking, since this is the pose that the step given to
    // Softly assigns.
    const TransformCopy inHand(*held_);
    held_->SetPosition(held_->GetPosition() - vec3(0, fromBelow, 0));  // as if taken from a pocket or the lap
    held_->SetLocalScale(.1f);
    ChangesHands::Softly({held_}, [&] { inHand.Assign(*held_); }, .2f);
}

void HoldsProp::PassTo(SceneObject& hand) {
    if (held_) ChangesHands::Softly({held_}, [&] { Props::Put(*held_, hand); });
}

void HoldsProp::OnStateExit(Animator&, const Animator::State&, int) {
    if (held_) held_->Destroy();
    held_ = nullptr;
}
