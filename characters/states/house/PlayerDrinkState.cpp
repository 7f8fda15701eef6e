#include "characters/states/house/PlayerDrinkState.h"

#include "platform/core/Unbuilt.h"

void PlayerDrinkState::OnUpdate() {
    UNBUILT;
}
void PlayerDrinkState::OnEnterState() {
    UNBUILT;
}
void PlayerDrinkState::OnExitState() {
    UNBUILT;
}
