#include "characters/states/movement/PlayerIdleState.h"

#include "platform/core/Unbuilt.h"

void PlayerIdleState::OnUpdate() {
    UNBUILT;
}
void PlayerIdleState::OnEnterState() {
    UNBUILT;
}
void PlayerIdleState::OnExitState() {
    UNBUILT;
}
void PlayerIdleState::CheckCurrentAction() {
    UNBUILT;
}
