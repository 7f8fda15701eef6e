// Goes out through the door, to whatever one leaves the house for. In the first house the kitchen is behind
// it: who wants to eat goes there, eats, and comes back.
#pragma once
#include "characters/states/movement/BaseWalkingState.h"
#include "platform/core/Routine.h"

class TDoor;
class TFreezer;

class PlayerExitHouseState : public BaseWalkingState {
public:
    using BaseWalkingState::BaseWalkingState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    bool eating = false;
    float hungerPerSecond = 25;

private:
    bool WantsToEat() const;
    void Arrive();
    void ReachFreezer();
    void Eat();
    void Move();  // to the next house
    void LeaveForWork();
    void GoHome();  // a visitor

    platform::Ref<TDoor> door_;
    platform::Ref<TFreezer> freezer_;
    float current_ = 0;   // 0 to 100: how much of the meal is eaten
    float timeWait_ = 0;  // seconds at the fridge
    bool hasArrived_ = false;
};
