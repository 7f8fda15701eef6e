// The mother brings the monitor back.
#pragma once
#include "characters/states/visits/BaseMonitorErrand.h"

class PlayerGiveMonitorState : public BaseMonitorErrand {
public:
    explicit PlayerGiveMonitorState(PlayerStateManager& manager);

    void OnExitState() override;

protected:
    TMonitor* FindMonitor() const override;
};
