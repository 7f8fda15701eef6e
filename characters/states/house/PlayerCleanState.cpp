#include "characters/states/house/PlayerCleanState.h"

#include "platform/core/Unbuilt.h"

void PlayerCleanState::OnUpdate() {
    UNBUILT;
}
void PlayerCleanState::OnEnterState() {
    UNBUILT;
}
void PlayerCleanState::OnExitState() {
    UNBUILT;
}
