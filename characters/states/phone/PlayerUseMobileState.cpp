#include "characters/states/phone/PlayerUseMobileState.h"

#include "platform/core/Unbuilt.h"

void PlayerUseMobileState::OnUpdate() {
    UNBUILT;
}
void PlayerUseMobileState::OnEnterState() {
    UNBUILT;
}
void PlayerUseMobileState::OnExitState() {
    UNBUILT;
}
