#include "characters/states/visits/PlayerArrowInState.h"

#include "platform/core/Unbuilt.h"

void PlayerArrowInState::OnUpdate() {
    UNBUILT;
}
void PlayerArrowInState::OnEnterState() {
    UNBUILT;
}
void PlayerArrowInState::OnExitState() {
    UNBUILT;
}
