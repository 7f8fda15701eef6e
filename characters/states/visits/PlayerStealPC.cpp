#include "characters/states/visits/PlayerStealPC.h"

#include "platform/core/Unbuilt.h"

void PlayerStealPC::OnUpdate() {
    UNBUILT;
}
void PlayerStealPC::OnEnterState() {
    UNBUILT;
}
void PlayerStealPC::OnExitState() {
    UNBUILT;
}
TMonitor* PlayerStealPC::GetOriginalMonitor() const {
    return UNBUILT;
}
platform::SceneObject* PlayerStealPC::GetMonitorCopy() const {
    return UNBUILT;
}
