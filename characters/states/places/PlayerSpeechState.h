// Gives a speech, until somebody else ends it.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerSpeechState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
};
