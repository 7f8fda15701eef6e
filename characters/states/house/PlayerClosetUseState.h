// Stands before the mirror and changes clothes.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerClosetUseState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void OpenWardrobe();  // once one stands before it: from then on the clock stands still
    bool isOpened_ = false;
};
