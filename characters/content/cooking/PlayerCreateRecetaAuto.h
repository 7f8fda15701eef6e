// Thinks up a recipe.
#pragma once
#include "characters/machine/BasePlayerState.h"

class PlayerCreateRecetaAuto : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;
};
