#include "characters/states/house/PlayerUseFreezerState.h"

#include "platform/core/Unbuilt.h"

void PlayerUseFreezerState::OnUpdate() {
    UNBUILT;
}
void PlayerUseFreezerState::OnEnterState() {
    UNBUILT;
}
void PlayerUseFreezerState::OnExitState() {
    UNBUILT;
}
void PlayerUseFreezerState::StartIncrement() {
    UNBUILT;
}
