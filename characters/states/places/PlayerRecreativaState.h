// Plays an arcade machine.
#pragma once
#include "characters/machine/BasePlayerState.h"

class TRecreativa;

class PlayerRecreativaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;
    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void InsertCoin();

    platform::Ref<TRecreativa> machine_;
    bool plays_ = false;
};
