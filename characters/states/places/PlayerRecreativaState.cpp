#include "characters/states/places/PlayerRecreativaState.h"

#include "platform/core/Unbuilt.h"

void PlayerRecreativaState::OnUpdate() {
    UNBUILT;
}
void PlayerRecreativaState::OnEnterState() {
    UNBUILT;
}
void PlayerRecreativaState::OnExitState() {
    UNBUILT;
}
