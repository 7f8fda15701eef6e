// Stands before the mirror and changes clothes.
#pragma once
#include "characters/states/house/BaseHouseState.h"
#include "platform/core/Routine.h"

class PlayerClosetUseState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    void OpenWardrobe();
    bool isOpened_ = false;

    // The clock stands still.
    static platform::Routine reposicionar(platform::Ref<PlayerClosetUseState> self);
    std::size_t c_ = 0;  // the running one
};
