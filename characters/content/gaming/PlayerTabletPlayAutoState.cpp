#include "characters/content/gaming/PlayerTabletPlayAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerTabletPlayAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerTabletPlayAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerTabletPlayAutoState::OnExitState() {
    UNBUILT;
}
