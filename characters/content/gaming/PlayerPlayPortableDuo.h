// Two play on handheld consoles.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayPortableDuo : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void DoItWithMe();  // brings the partner in
};
