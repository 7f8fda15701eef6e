// Takes something from the fridge and eats it. A meal fills hunger and energy bit by bit.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerUseFreezerState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
    void StartIncrement();  // the first bite
    void EatUp();           // the rest at once, because the star is called away

    static constexpr float TIME_EATING = 4;              // seconds
    float totalHungerReward = 0, totalEnergyReward = 0;  // what the meal gives
    float hungerPerSecond = 0, energyPerSecond = 0;
    float current = 0, currentEnergy = 0;  // given so far
    bool isEating = false;

private:
    void Open();
    void ChooseFood();
    void Bite(float seconds);
    bool IsDoorClosed();  // once the meal is over

    bool waitsForOthers_ = false;  // who eat there
    bool closesDoor_ = false;
    bool hasAsked_ = true;  // what there shall be to eat
};
