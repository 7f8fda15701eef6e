// Comes in through the door: up to it, and when it is open, into the room.
#pragma once
#include "characters/states/movement/BaseWalkingState.h"

class TDoor;

class PlayerEnterHouseState : public BaseWalkingState {
public:
    using BaseWalkingState::BaseWalkingState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void LetOthersGoFirst();
    void Appear();
    platform::vec3 FindPlaceInside() const;
    platform::Ref<TDoor> door_;
    bool isIn_ = false;  // on the way into the room
    bool isOutOfSight_ = false;
    platform::vec3 placeInside_{};
};
