// Makes a phone call.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPhoneCallState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
