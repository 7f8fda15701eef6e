// Writes a song.
#pragma once
#include "characters/states/house/BaseHouseState.h"
#include "world/SceneRefs.h"

class PlayerCreateMusicState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    Node goLlibreta, goBoli;  // notebook and pen
};
