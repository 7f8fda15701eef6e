// Two play on a tablet.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayTabletDuo : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void DoItWithMe();  // brings the partner in
};
