#include "characters/states/places/PlayerDanceState.h"

#include "platform/core/Unbuilt.h"

void PlayerDanceState::OnUpdate() {
    UNBUILT;
}
void PlayerDanceState::OnEnterState() {
    UNBUILT;
}
void PlayerDanceState::OnExitState() {
    UNBUILT;
}
