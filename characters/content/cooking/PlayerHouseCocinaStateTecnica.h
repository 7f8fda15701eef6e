// Explains a kitchen tool.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerHouseCocinaStateTecnica : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StartTalkAnimation();

    CocinaStateData cocinaData;
};
