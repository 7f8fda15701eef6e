// The mother takes the monitor away.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/scene/SceneObject.h"

class TMonitor;

class PlayerStealPC : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    TMonitor* GetOriginalMonitor() const;
    platform::SceneObject* GetMonitorCopy() const;

    platform::Ref<TMonitor> activeMonitor;
};
