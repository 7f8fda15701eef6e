#include "characters/states/visits/PlayerBroncaState.h"

#include "platform/core/Unbuilt.h"

void PlayerBroncaState::OnUpdate() {
    UNBUILT;
}
void PlayerBroncaState::OnEnterState() {
    UNBUILT;
}
void PlayerBroncaState::OnExitState() {
    UNBUILT;
}
bool PlayerBroncaState::ReadyToStartAnimation() const {
    return UNBUILT;
}
bool PlayerBroncaState::IsInAnimation() const {
    return UNBUILT;
}
