// Makes the outfit in the workshop.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Routine.h"

class PlayerCreateModaSetCraftState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void HideWorkshopProps();

private:
    static platform::Routine Reposicionar(platform::Ref<PlayerCreateModaSetCraftState> self);
    static platform::Routine ShowWorkshopProp(platform::Ref<PlayerCreateModaSetCraftState> self);
};
