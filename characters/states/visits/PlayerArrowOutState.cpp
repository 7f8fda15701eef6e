#include "characters/states/visits/PlayerArrowOutState.h"

#include "platform/core/Unbuilt.h"

void PlayerArrowOutState::OnUpdate() {
    UNBUILT;
}
void PlayerArrowOutState::OnEnterState() {
    UNBUILT;
}
void PlayerArrowOutState::OnExitState() {
    UNBUILT;
}
