#include "characters/states/movement/PlayerEnterHouseState.h"

#include "platform/core/Unbuilt.h"

void PlayerEnterHouseState::OnUpdate() {
    UNBUILT;
}
void PlayerEnterHouseState::OnEnterState() {
    UNBUILT;
}
void PlayerEnterHouseState::OnExitState() {
    UNBUILT;
}
void PlayerEnterHouseState::UpdateSpeed() {
    UNBUILT;
}
void PlayerEnterHouseState::MakeWalk() {
    UNBUILT;
}
