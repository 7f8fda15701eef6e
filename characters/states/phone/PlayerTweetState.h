// Writes a short message on the phone and posts it.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerTweetState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    using StateData = TweetStateData;
    void publishtweet();

    StateData TweetData;
};
