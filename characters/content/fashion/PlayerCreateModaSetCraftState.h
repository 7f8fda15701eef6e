// Makes the outfit that was designed, at the sewing machine or the mirror.
#pragma once
#include "characters/content/fashion/BaseWorkbenchState.h"

class PlayerCreateModaSetCraftState : public BaseWorkbenchState {
public:
    using BaseWorkbenchState::BaseWorkbenchState;

    void OnEnterState() override;
    void OnUpdate() override;
};
