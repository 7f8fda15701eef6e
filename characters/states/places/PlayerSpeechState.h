// Gives a speech.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerSpeechState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
