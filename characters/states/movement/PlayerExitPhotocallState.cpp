#include "characters/states/movement/PlayerExitPhotocallState.h"

#include "platform/core/Unbuilt.h"

void PlayerExitPhotocallState::OnUpdate() {
    UNBUILT;
}
void PlayerExitPhotocallState::OnEnterState() {
    UNBUILT;
}
void PlayerExitPhotocallState::OnExitState() {
    UNBUILT;
}
