// The archer makes one movement, and turns or slides to its place meanwhile.
#pragma once
#include "characters/machine/BasePlayerState.h"

class BaseArrowState : public BasePlayerState {
public:
    struct Movement {
        const char *trigger, *state;  // of the archer's animator
    };
    BaseArrowState(PlayerStateManager& manager, const Movement& movement)
        : BasePlayerState(manager), movement_(movement) {}

    void OnEnterState() override;

protected:
    bool HasBegun();  // asked every frame
    bool IsDone() { return HasBegun() && IsBodyAtRest("idle"); }

private:
    Movement movement_;
    bool hasBegun_ = false;
};
