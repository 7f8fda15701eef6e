// Cooks for a video: shows what there is, prepares it, cooks it, and talks about it.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"
#include "platform/core/Enum.h"

class PlayerHouseCocinaState : public BasePlayerState {
public:
    ENUM_IN_CLASS(CocinaState, int, None, Showing, Preparation, Cooking, Talking, End)
    using StateData = CocinaStateData;

    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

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
    StateData cocinaData;
};
