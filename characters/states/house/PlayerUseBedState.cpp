#include "characters/states/house/PlayerUseBedState.h"

#include "platform/core/Unbuilt.h"

void PlayerUseBedState::OnUpdate() {
    UNBUILT;
}
void PlayerUseBedState::OnEnterState() {
    UNBUILT;
}
void PlayerUseBedState::OnExitState() {
    UNBUILT;
}
