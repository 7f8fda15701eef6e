// The mother scolds, the player listens.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerBroncaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    bool ReadyToStartAnimation() const;
    bool IsInAnimation() const;
};
