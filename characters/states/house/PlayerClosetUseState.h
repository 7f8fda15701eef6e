// Stands before the mirror and changes clothes.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Routine.h"

class PlayerClosetUseState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    static platform::Routine reposicionar(platform::Ref<PlayerClosetUseState> self);
};
