#include "characters/content/video/DeskSeat.h"

#include "characters/avatar/ReachingHand.h"
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/GetsUp.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/TurningFeet.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "world/RollingChair.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

// Returns the seat at the computer. If none is close by, returns the place to stand in front of the computer.
static const SceneObject& SeatOf(TComputer& computer) {
    constexpr float oneStep = .8f;
    const SceneObject& stand = *computer.trStart;
    for (const SceneObject* place : {&computer.GetObject(), computer.GetObject().GetParent()}) {
        const SceneObject* const seat = place ? place->Find("seat") : nullptr;
        if (seat && glm::distance(seat->GetPosition(), stand.GetPosition()) < oneStep) return *seat;
    }
    return stand;
}

void DeskSeat::Take(TComputer& computer) {
    isTaken_ = true;
    hasChair_ = sits_ = isRising_ = false;
    rolled_ = 0;
    seat_ = stand_ = Spot::Of(character_.GetObject());
    chair_ = nullptr;
    if (!computer.trStart) return;
    seat_ = Spot::Of(SeatOf(computer));
    chair_ = RollingChair::FindBeside(computer.trStart->GetPosition());
}

bool DeskSeat::IsReady() {
    BasePlayerState& state = *character_.currentState;
    if (isTaken_ && state.IsBodyAtRest("walk")) character_.AnimatorSetTrigger("idle");
    if (!isTaken_ || !state.IsOnFoot()) return false;
    const bool faces = state.RotateUpdate(TurnFromDegrees({0, seat_.facing, 0}));
    if (faces) stand_.facing = seat_.facing;
    return faces && (!chair_ || hasChair_ || chair_->IsFree());
}

void DeskSeat::Update() {
    if (!isTaken_) return;
    constexpr float behind = .3f,  // metres from the feet back to the hips of a sitting person
        haste = 5;                 // how fast the chair rolls
    const Animator& body = *character_.root_animator_player();
    const bool isOnIt = HowSettled(body, "seated", "rising") >= 1;
    rolled_ += rolling_.Step(float(isOnIt && !isRising_) - rolled_, haste, BodySeconds(character_));
    const vec3 back = TurnFromDegrees({0, stand_.facing, 0}) * vec3(0, 0, -behind);
    const Spot place{glm::mix(stand_.position + back, seat_.position, rolled_),
                     TurnBetween(stand_.facing, seat_.facing, rolled_)};
    const bool isSitting =
        isOnIt || body.GetState().IsTagged("seated") || body.GetNextState().IsTagged("seated");
    if (isSitting || sits_) sits_ = Settle(character_, stand_, place, "seated", "rising");
    if (!chair_ || (!isSitting && !hasChair_)) return;
    if (!hasChair_ && !chair_->IsFree()) return;
    if (!std::exchange(hasChair_, true))
        chair_->TakeBy(character_.root_animator_player()->GetObject().GetComponent<ReachingHand>());
    isOnIt ? chair_->Carry(place.position, place.facing) : chair_->Come(place.position, place.facing);
}

bool DeskSeat::GetUp() {
    if (!isTaken_) return true;
    constexpr float awayFromDesk = .05f;
    const Animator& body = *character_.root_animator_player();
    const auto isAtRest = [&](std::string_view tag) {
        return body.GetState().IsTagged(tag) && !body.IsInTransition();
    };
    const bool isUp = isAtRest("idle"), wasRising = std::exchange(isRising_, true);
    if (!isUp && rolled_ > awayFromDesk) return false;
    if (!isUp && !isAtRest("rising")) character_.AnimatorSetTrigger("idle");
    return wasRising ? isUp : isUp && !sits_;
}

void DeskSeat::Leave() {
    if (!std::exchange(isTaken_, false)) return;
    const auto freeChair = [chair = hasChair_ ? chair_ : nullptr] {
        if (chair) chair->GoBack();
    };
    sits_ ? GetsUp::Begin(character_, stand_.position, freeChair) : freeChair();
}
