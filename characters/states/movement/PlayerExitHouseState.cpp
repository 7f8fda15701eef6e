#include "characters/states/movement/PlayerExitHouseState.h"

#include "platform/core/Unbuilt.h"

void PlayerExitHouseState::OnUpdate() {
    UNBUILT;
}
void PlayerExitHouseState::OnEnterState() {
    UNBUILT;
}
void PlayerExitHouseState::OnExitState() {
    UNBUILT;
}
void PlayerExitHouseState::UpdateSpeed() {
    UNBUILT;
}
platform::Routine PlayerExitHouseState::cLoadFinalSceneMobile() {
    return UNBUILT;
}
