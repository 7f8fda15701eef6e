// Dances with somebody; nothing brings people together faster.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerDanceGangnamState : public BasePlayerInteractionState {
public:
    explicit PlayerDanceGangnamState(PlayerStateManager& manager);

    void IncreaseRelation() override;
    void StartAnimation(PlayerStateManager& character) override;

protected:
    void OnAccepted() override;
};
