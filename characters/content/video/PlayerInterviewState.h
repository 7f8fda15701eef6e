// Sits at the interview set of a fair, asking or answering, until the place has something else to do.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerInterviewState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
};
