// The mother is proud.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerCongratulateState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    bool ReadyToStartAnimation() const;
    bool IsInAnimation() const;
};
