// Explains a kitchen tool, by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerHouseCocinaStateTecnicaAuto : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StartTalkAnimation();

    CocinaStateData cocinaData;
};
