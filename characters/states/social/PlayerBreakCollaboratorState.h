// Ends a contract, and pays for it.
#pragma once
#include "characters/states/social/BasePlayerInteractionState.h"

class PlayerBreakCollaboratorState : public BasePlayerInteractionState {
public:
    explicit PlayerBreakCollaboratorState(PlayerStateManager& manager);

    void OnUpdate() override;
};
