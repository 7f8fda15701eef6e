// The mother hands over the allowance.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPagaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    bool ReadyToStartAnimation() const;
    bool IsInAnimation() const;
};
