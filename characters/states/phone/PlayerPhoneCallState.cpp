#include "characters/states/phone/PlayerPhoneCallState.h"

#include "platform/core/Unbuilt.h"

void PlayerPhoneCallState::OnUpdate() {
    UNBUILT;
}
void PlayerPhoneCallState::OnEnterState() {
    UNBUILT;
}
void PlayerPhoneCallState::OnExitState() {
    UNBUILT;
}
