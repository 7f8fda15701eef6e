#include "characters/states/visits/PlayerGiveMonitorState.h"

#include "platform/core/Unbuilt.h"

void PlayerGiveMonitorState::OnUpdate() {
    UNBUILT;
}
void PlayerGiveMonitorState::OnEnterState() {
    UNBUILT;
}
void PlayerGiveMonitorState::OnExitState() {
    UNBUILT;
}
TMonitor* PlayerGiveMonitorState::GetOriginalMonitor() const {
    return UNBUILT;
}
