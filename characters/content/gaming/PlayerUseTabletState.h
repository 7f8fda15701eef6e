// Records a game on a tablet.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerUseTabletState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
