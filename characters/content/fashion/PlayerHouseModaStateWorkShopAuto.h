// The player's Vidstar records its work at a workbench without the player's help.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"
#include "characters/content/video/AutoRecording.h"

class PlayerHouseModaStateWorkShopAuto : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    AutoRecording recording_;
};
