// Goes out through the door, to whatever one leaves the house for. In the first house, eating is behind it
// too.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Routine.h"

class PlayerExitHouseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void UpdateSpeed();

    bool eating = false;
    float hungerPerSecond = 25;

private:
    static platform::Routine cLoadFinalSceneMobile();
};
