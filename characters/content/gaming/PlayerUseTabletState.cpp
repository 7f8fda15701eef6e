#include "characters/content/gaming/PlayerUseTabletState.h"

#include "platform/core/Unbuilt.h"

void PlayerUseTabletState::OnUpdate() {
    UNBUILT;
}
void PlayerUseTabletState::OnEnterState() {
    UNBUILT;
}
void PlayerUseTabletState::OnExitState() {
    UNBUILT;
}
