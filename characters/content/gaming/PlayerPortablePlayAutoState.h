// Records a game on a handheld console by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPortablePlayAutoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
