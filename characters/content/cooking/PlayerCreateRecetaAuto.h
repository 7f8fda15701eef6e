// Thinks up a recipe.
#pragma once
#include "characters/content/video/BaseWritingState.h"

class PlayerCreateRecetaAuto : public BaseWritingState {
public:
    explicit PlayerCreateRecetaAuto(PlayerStateManager& manager);

    void OnExitState() override;
};
