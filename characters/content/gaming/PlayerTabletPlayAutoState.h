// Records a game on a tablet by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerTabletPlayAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
