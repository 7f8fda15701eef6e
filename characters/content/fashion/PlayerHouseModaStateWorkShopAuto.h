// The player's Vidstar records its work at a workbench without the player's help.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"

class PlayerHouseModaStateWorkShopAuto : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
};
