// Takes something from the fridge and eats it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerUseFreezerState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StartIncrement();  // the first bite

    float totalHungerReward = 0, totalEnergyReward = 0;  // what the meal gives
    float hungerPerSecond = 0, energyPerSecond = 0;
    bool isEating = false;
    static constexpr float TIME_EATING = 4;  // seconds
};
