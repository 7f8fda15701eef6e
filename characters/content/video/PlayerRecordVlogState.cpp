#include "characters/content/video/PlayerRecordVlogState.h"

#include "platform/core/Unbuilt.h"

void PlayerRecordVlogState::OnUpdate() {
    UNBUILT;
}
void PlayerRecordVlogState::OnEnterState() {
    UNBUILT;
}
void PlayerRecordVlogState::OnExitState() {
    UNBUILT;
}
