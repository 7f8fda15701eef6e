#include "characters/content/gaming/PlayerConsolePlayAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerConsolePlayAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerConsolePlayAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerConsolePlayAutoState::OnExitState() {
    UNBUILT;
}
