// Uses any thing for a moment. What that brings, the thing knows: TActionObject::OnUsed.
#pragma once
#include "characters/states/house/BaseShortUseState.h"

class PlayerUseState : public BaseShortUseState {
public:
    explicit PlayerUseState(PlayerStateManager& manager);

protected:
    void OnDone() override;
};
