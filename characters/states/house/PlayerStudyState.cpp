#include "characters/states/house/PlayerStudyState.h"

#include "platform/core/Unbuilt.h"

void PlayerStudyState::OnUpdate() {
    UNBUILT;
}
void PlayerStudyState::OnEnterState() {
    UNBUILT;
}
void PlayerStudyState::OnExitState() {
    UNBUILT;
}
