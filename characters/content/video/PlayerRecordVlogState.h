// Talks into a camera where one stands.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerRecordVlogState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
