#include "characters/states/visits/BaseMonitorErrand.h"

#include "characters/machine/PlayerStateManager.h"
#include "world/objects/computer/TMonitor.h"

void BaseMonitorErrand::OnEnterState() {
    BaseHouseState::OnEnterState();
    didEnter = false;
    activeMonitor = FindMonitor();
    if (activeMonitor) manager.AnimatorSetTrigger(trigger_);
}

void BaseMonitorErrand::OnUpdate() {
    if (const platform::SceneObject* spot = GetSpot()) PullTo(*spot, 10, 10);
    didEnter = didEnter || IsBodyAtRest(tag_);
    if (!activeMonitor || (didEnter && IsBodyAtRest("idle"))) ForceEndState(manager);
}
