// Cooks for a video by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerHouseCocinaStateAuto : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StartPreparationAnimation();
    void StopAnimation();

    CocinaStateData cocinaData;
};
