// Two cook together.
#pragma once
#include "characters/content/cooking/PlayerHouseCocinaState.h"
#include "characters/machine/BasePlayerState.h"

class PlayerHouseCocinaStateDuo : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    using CocinaState = PlayerHouseCocinaState::CocinaState;
    void DoItWithMe();  // brings the partner in
    void StartShowAnimation();
    void EndShowAnimation();
    void StartPreparationAnimation();
    void EndPreparationAnimation();
    void StartCookingAnimation();
    void EndCookingAnimation() {}
    void StartTalkAnimation();
    void EndTalkAnimation();
    void InitCookingUtil();
    void ReleaseCookingUtil();
    void StopAnimation();
    void ChangeCocinaState(CocinaState newState);

    CocinaState actualState = CocinaState::None;
    CocinaStateData cocinaData;
};
