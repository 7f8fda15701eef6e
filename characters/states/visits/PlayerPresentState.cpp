#include "characters/states/visits/PlayerPresentState.h"

#include "platform/core/Unbuilt.h"

void PlayerPresentState::OnUpdate() {
    UNBUILT;
}
void PlayerPresentState::OnEnterState() {
    UNBUILT;
}
void PlayerPresentState::OnExitState() {
    UNBUILT;
}
bool PlayerPresentState::ReadyToStartAnimation() const {
    return UNBUILT;
}
bool PlayerPresentState::IsInAnimation() const {
    return UNBUILT;
}
