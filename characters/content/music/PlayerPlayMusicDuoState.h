// Two play together.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerPlayMusicDuoState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void DoItWithMe();  // brings the partner in
    void StartAnimation();
    void StopAnimation();
};
