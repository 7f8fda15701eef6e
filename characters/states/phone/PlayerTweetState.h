// Writes a short message on the phone and posts it.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerTweetState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;
    using StateData = TweetStateData;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void publishtweet() const;

    StateData TweetData;
    float aux_time = 0;  // real seconds of typing
};
