// Records a game on a handheld console.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerUsePortableState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
