#include "characters/states/visits/PlayerPagaState.h"

#include "platform/core/Unbuilt.h"

void PlayerPagaState::OnUpdate() {
    UNBUILT;
}
void PlayerPagaState::OnEnterState() {
    UNBUILT;
}
void PlayerPagaState::OnExitState() {
    UNBUILT;
}
bool PlayerPagaState::ReadyToStartAnimation() const {
    return UNBUILT;
}
bool PlayerPagaState::IsInAnimation() const {
    return UNBUILT;
}
