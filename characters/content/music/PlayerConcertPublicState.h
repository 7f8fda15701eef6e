// Listens to a concert, and shows how good it is. Everybody takes a moment of their own to change their mind.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerConcertPublicState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
    void OnUpdate() override;

private:
    void ShowMood(float slowest);

    int previousQuality_ = 0;
    float remainingTime_ = 0;  // seconds until the next change shows
    float mood_ = 0;           // what shows: it follows the quality
};
