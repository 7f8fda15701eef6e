#include "characters/content/gaming/PlayerComputerPlayAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerComputerPlayAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerComputerPlayAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerComputerPlayAutoState::OnExitState() {
    UNBUILT;
}
