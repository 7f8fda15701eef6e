#include "characters/content/video/PlayerComputerUseState.h"

#include "platform/core/Unbuilt.h"

void PlayerComputerUseState::OnUpdate() {
    UNBUILT;
}
void PlayerComputerUseState::OnEnterState() {
    UNBUILT;
}
void PlayerComputerUseState::OnExitState() {
    UNBUILT;
}
void PlayerComputerUseState::RefreshTempVideoMaker() {
    UNBUILT;
}
bool PlayerComputerUseState::CheckTechHealth() {
    return UNBUILT;
}
