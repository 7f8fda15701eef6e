// Somebody's way onto the chair at a computer and off it again, for the states that work there. The chair
// comes, they sit down where they stand, and roll up to the desk.
#pragma once
#include "characters/machine/Settling.h"
#include "platform/core/Glide.h"
#include "platform/core/Ref.h"

class RollingChair;
class TComputer;

class DeskSeat {
public:
    explicit DeskSeat(PlayerStateManager& character) : character_(character) {}

    void Take(TComputer& computer);  // from where one stands now
    bool IsTaken() const { return isTaken_; }
    bool IsReady();  // every frame until one sits down: faces the desk, and nobody else is on the chair
    void Update();   // every frame
    bool GetUp();    // every frame, once the work is over; true when one stands
    void Leave();    // at once

private:
    PlayerStateManager& character_;
    platform::Ref<RollingChair> chair_;
    Spot stand_, seat_;
    bool isTaken_ = false, hasChair_ = false, sits_ = false, isRising_ = false;
    float rolled_ = 0;  // 0: where one sits down, 1: at the desk
    platform::Glide rolling_;
};
