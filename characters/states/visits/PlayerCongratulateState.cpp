#include "characters/states/visits/PlayerCongratulateState.h"

#include "platform/core/Unbuilt.h"

void PlayerCongratulateState::OnUpdate() {
    UNBUILT;
}
void PlayerCongratulateState::OnEnterState() {
    UNBUILT;
}
void PlayerCongratulateState::OnExitState() {
    UNBUILT;
}
bool PlayerCongratulateState::ReadyToStartAnimation() const {
    return UNBUILT;
}
bool PlayerCongratulateState::IsInAnimation() const {
    return UNBUILT;
}
