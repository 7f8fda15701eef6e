// Somebody makes one movement at a thing, and then it has done its work. PlayerRepairState shows how little
// is left to say.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class BaseShortUseState : public BaseHouseState {
public:
    struct Movement {
        EPlayerActions action;
        const char *trigger, *state;  // in assets/Animator/home.controller
    };
    BaseShortUseState(PlayerStateManager& manager, const Movement& movement)
        : BaseHouseState(manager), movement_(movement) {}

    void OnUpdate() override;
    void OnExitState() override;
    void OnEnterState() override;

protected:
    virtual void OnDone() = 0;  // not if it was called off

private:
    Movement movement_;
    bool hasBegun_ = false;
};
