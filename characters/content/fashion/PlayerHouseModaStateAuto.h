// A teammate works on clothes at a place of their own, for a video or for fun. They bring their workbench.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"
#include "characters/machine/StateData.h"

class PlayerHouseModaStateAuto : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    bool TakeSeat();
    bool BringWorkbench();

    ModaStateData modaData;
};
