// Sews, dyes, or does hair and make-up for a video, by oneself.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "characters/machine/StateData.h"
#include "platform/core/Routine.h"

class PlayerHouseModaStateWorkShopAuto : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void StartAnimation();
    void StopAnimation();
    void ShowWorkshopProps();
    void HideWorkshopProps();

    ModaStateData modaData;

private:
    static platform::Routine ShowWorkshopProp(platform::Ref<PlayerHouseModaStateWorkShopAuto> self);
};
