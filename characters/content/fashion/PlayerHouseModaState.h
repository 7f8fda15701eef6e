// Presents an outfit in the video room.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"
#include "platform/core/Routine.h"

class PlayerHouseModaState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    using StateData = ModaStateData;
    void StartAnimation();
    void StopAnimation();

    ModaStateData modaData;

private:
    static platform::Routine cWaitAndStartCardsGame(platform::Ref<PlayerHouseModaState> self);
};
