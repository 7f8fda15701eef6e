#include "characters/states/social/PlayerRecordInterview.h"

#include "platform/core/Unbuilt.h"

void PlayerRecordInterview::OnUpdate() {
    UNBUILT;
}
void PlayerRecordInterview::OnEnterState() {
    UNBUILT;
}
void PlayerRecordInterview::OnExitState() {
    UNBUILT;
}
