#include "characters/content/video/PlayerComputerUseAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerComputerUseAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerComputerUseAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerComputerUseAutoState::OnExitState() {
    UNBUILT;
}
bool PlayerComputerUseAutoState::CheckTechHealth() {
    return UNBUILT;
}
