#include "characters/content/video/DeskSeat.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "world/RollingChair.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

// Desks have a seat; where one stands before it is the computer's own.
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
    sits_ = isRising_ = false;
    seat_ = stand_ = Spot::Of(character_.GetObject());
    chair_ = nullptr;
    if (!computer.trStart) return;
    seat_ = Spot::Of(SeatOf(computer));
    chair_ = RollingChair::FindBeside(computer.trStart->GetPosition());
}

void DeskSeat::Update() {
    if (!isTaken_) return;
    sits_ = Settle(character_, stand_, seat_, "seated", "rising");
    if (!chair_) return;  // it rolls up also where one stands right before it
    chair_->DrawUp(seat_.position, seat_.facing,
                   HowSettled(*character_.root_animator_player(), "seated", "rising"));
}

bool DeskSeat::GetUp() {
    if (!isTaken_) return true;
    const Animator& body = *character_.root_animator_player();
    const auto isAtRest = [&](std::string_view tag) {
        return body.GetState().IsTagged(tag) && !body.IsInTransition();
    };
    const bool isUp = isAtRest("idle");
    if (!isUp && !isAtRest("rising")) character_.AnimatorSetTrigger("idle");
    return std::exchange(isRising_, true) ? isUp : isUp && !sits_;
}

void DeskSeat::Leave() {
    if (!std::exchange(isTaken_, false)) return;
    character_.GetObject().SetPosition(stand_.position);
    if (chair_) chair_->DrawUp(stand_.position, 0, 0);
}
