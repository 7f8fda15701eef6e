#include "characters/states/social/PlayerFlirtState.h"

#include "platform/core/Unbuilt.h"

void PlayerFlirtState::OnUpdate() {
    UNBUILT;
}
void PlayerFlirtState::OnEnterState() {
    UNBUILT;
}
void PlayerFlirtState::OnExitState() {
    UNBUILT;
}
