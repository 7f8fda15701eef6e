// The mother bends over the desk, for the monitor or with it. Marks in her movement move the monitor itself.
#pragma once
#include <string_view>

#include "characters/states/house/BaseHouseState.h"

class TMonitor;

class BaseMonitorErrand : public BaseHouseState {
public:
    BaseMonitorErrand(PlayerStateManager& manager, std::string_view trigger, std::string_view tag)
        : BaseHouseState(manager), trigger_(trigger), tag_(tag) {}

    void OnEnterState() override;
    void OnUpdate() override;

    platform::Ref<TMonitor> activeMonitor;

protected:
    virtual TMonitor* FindMonitor() const = 0;

private:
    const std::string_view trigger_, tag_;
    bool didEnter = false;
};
