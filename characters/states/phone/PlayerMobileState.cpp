#include "characters/states/phone/PlayerMobileState.h"

#include "platform/core/Unbuilt.h"

void PlayerMobileState::OnUpdate() {
    UNBUILT;
}
void PlayerMobileState::OnEnterState() {
    UNBUILT;
}
void PlayerMobileState::OnExitState() {
    UNBUILT;
}
