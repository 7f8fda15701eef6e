// A collaborator thinks up an outfit.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"

class PlayerCreateModaSetStateAuto : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    ModaStateData modaData;
};
