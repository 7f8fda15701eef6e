// Somebody's way onto the chair at a computer and off it again, for the states that work there.
#pragma once
#include "characters/machine/Settling.h"
#include "platform/core/Ref.h"

class RollingChair;
class TComputer;

class DeskSeat {
public:
    explicit DeskSeat(PlayerStateManager& character) : character_(character) {}

    void Take(TComputer& computer);  // from where one stands now
    bool IsTaken() const { return isTaken_; }
    void Update();  // every frame
    bool GetUp();   // every frame, once the work is over; true when one stands
    void Leave();   // at once

private:
    PlayerStateManager& character_;
    platform::Ref<RollingChair> chair_;
    Spot stand_, seat_;
    bool isTaken_ = false, sits_ = false, isRising_ = false;
};
