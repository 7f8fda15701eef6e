// The mother takes the monitor away.
#pragma once
#include "characters/states/visits/BaseMonitorErrand.h"

class PlayerStealPC : public BaseMonitorErrand {
public:
    explicit PlayerStealPC(PlayerStateManager& manager);

    void OnExitState() override;

protected:
    TMonitor* FindMonitor() const override;
};
