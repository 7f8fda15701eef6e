// Two talk about fashion.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"
#include "platform/core/Routine.h"

class PlayerHouseModaStateDuo : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void DoItWithMe();  // brings the partner in
    void StartAnimation();
    void StopAnimation();

    ModaStateData modaData;

private:
    static platform::Routine cWaitAndStartCardsGame(platform::Ref<PlayerHouseModaStateDuo> self);
};
