// Reads at the bookshelf, for a course or for an exam. One person at a time.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerStudyState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
