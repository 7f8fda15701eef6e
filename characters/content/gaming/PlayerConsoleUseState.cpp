#include "characters/content/gaming/PlayerConsoleUseState.h"

#include "platform/core/Unbuilt.h"

void PlayerConsoleUseState::OnUpdate() {
    UNBUILT;
}
void PlayerConsoleUseState::OnEnterState() {
    UNBUILT;
}
void PlayerConsoleUseState::OnExitState() {
    UNBUILT;
}
