// Thinks something up and writes it down: a song, or a recipe.
#pragma once
#include "characters/states/house/BaseHouseState.h"
#include "world/SceneRefs.h"

class BaseWritingState : public BaseHouseState {
public:
    BaseWritingState(PlayerStateManager& manager, EPlayerActions action, VidstarAction work)
        : BaseHouseState(manager), action_(action), work_(work) {}

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    const EPlayerActions action_;
    const VidstarAction work_;
    Node goLlibreta, goBoli;  // notebook and pen
};
