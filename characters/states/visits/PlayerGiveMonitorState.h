// The mother brings the monitor back.
#pragma once
#include "characters/machine/BasePlayerState.h"

class TMonitor;

class PlayerGiveMonitorState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    TMonitor* GetOriginalMonitor() const;

    platform::Ref<TMonitor> activeMonitor;
};
