// Gives flowers.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerGiftRelationState : public BasePlayerInteractionState {
public:
    explicit PlayerGiftRelationState(PlayerStateManager& manager);

protected:
    bool MayBegin() override;
};
