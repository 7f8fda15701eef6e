#include "world/objects/computer/THeadphone.h"

#include "characters/animation/ChangesHands.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(THeadphone, TComputerPart)

static const platform::quat straight(1, 0, 0, 0);

void THeadphone::BePutOnBy(Character character) {
    wearer_ = character;
    comesOff_ = 0;
    if (wearer_) wearer_->AnimatorSetTrigger("headphones_on");
}

bool THeadphone::TakeOff() {
    constexpr float tooLong = 1.5f;  // seconds; then the movement was interrupted
    if (place_ == Place::Stand || !wearer_ || comesOff_ > tooLong) return true;
    if (comesOff_ == 0) CallHandsBack();
    comesOff_ += platform::Time::Delta();
    return false;
}

// The hands take the headphones off the head, or stop putting them on.
void THeadphone::CallHandsBack() {
    wearer_->AnimatorSetBool("wears_headphones", place_ == Place::Head);
    wearer_->AnimatorSetTrigger("headphones_off");
}

void THeadphone::Pass(bool areComingOff) {
    if (areComingOff != (comesOff_ > 0)) return;  // this mark belongs to a cancelled movement
    if (place_ != Place::Hand)
        TakeInHand();
    else if (areComingOff)
        Remove();
    else
        PutOnPlayer(wearer_);
}

// On their way to and from the head, the headphones pass in front of the face, not through it.
void THeadphone::Move(Place place, float seconds, const std::function<void()>& move) {
    const BipedBones* bones = wearer_ ? wearer_->GetBipedbones() : nullptr;
    const bool isAtHead = bones && bones->eyeBone && (place == Place::Head || place_ == Place::Head);
    place_ = place;
    ChangesHands::Softly({GetObject()}, move, seconds,
                         isAtHead ? std::optional(bones->eyeBone->ToWorld({0, -.2f, .25f})) : std::nullopt);
}

void THeadphone::LeaveStand() {
    if (place_ != Place::Stand || !originalParent) return;
    stand_ = GetObject().Find("stand");
    if (stand_) stand_->SetParent(*originalParent);
}

void THeadphone::TakeInHand() {
    const BipedBones* bones = wearer_ ? wearer_->GetBipedbones() : nullptr;
    if (!bones || !bones->handBoneR) return;
    LeaveStand();
    Move(Place::Hand, .2f, [&] {
        GetObject().SetParent(*bones->handBoneR, false);
        GetObject().SetLocalPosition({0, -.12f, .03f});
        GetObject().SetLocalTurn(straight);
        GetObject().SetLocalScale(originalScale);
    });
}

void THeadphone::PutOnPlayer(Character character) {
    const BipedBones* bones = character ? character->GetBipedbones() : nullptr;
    if (!bones || !bones->eyeBone) return;
    LeaveStand();
    Move(Place::Head, .2f, [&] {
        GetObject().SetParent(*bones->eyeBone, false);
        GetObject().SetLocalPosition({0, -.265f, -.165f});  // with the cups at the ears
        GetObject().SetLocalTurn(straight);
        GetObject().SetLocalScale({2.45f, 2.5f, 1.9f});  // stretched to fit the head
    });
}

void THeadphone::Remove() {
    if (wearer_) wearer_->AnimatorResetTrigger("headphones_on");
    const bool isStillPuttingOn = wearer_ && comesOff_ == 0 && place_ != Place::Head;
    if (isStillPuttingOn) CallHandsBack();
    wearer_ = nullptr;
    if (!originalParent || place_ == Place::Stand) return;
    Move(Place::Stand, .3f, [&] {
        GetObject().SetParent(*originalParent);
        GetObject().SetPosition(originalPosition);
        GetObject().SetTurn(originalRotation);
        GetObject().SetLocalScale(originalScale);
    });
    if (stand_) stand_->SetParent(GetObject());
}
