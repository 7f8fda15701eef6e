// The mother scolds, the player listens.
#pragma once
#include "characters/states/visits/BaseMomScene.h"

class PlayerBroncaState : public BaseMomScene {
public:
    explicit PlayerBroncaState(PlayerStateManager& manager);

    void OnEnterState() override;

protected:
    bool IsOver() override;

private:
    float timeToExit = 0;  // game days
};
