// Asks somebody for a date. Good friends become more than that.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerAskDateState : public BasePlayerInteractionState {
public:
    explicit PlayerAskDateState(PlayerStateManager& manager);

    void OnUpdate() override;

protected:
    void OnAccepted() override;
};
