#include "characters/states/movement/PlayerWalkingState.h"

#include "platform/core/Unbuilt.h"

void PlayerWalkingState::OnUpdate() {
    UNBUILT;
}
void PlayerWalkingState::OnEnterState() {
    UNBUILT;
}
void PlayerWalkingState::OnExitState() {
    UNBUILT;
}
void PlayerWalkingState::SetWalkAnimation() {
    UNBUILT;
}
void PlayerWalkingState::UpdateSpeed() {
    UNBUILT;
}
void PlayerWalkingState::CompleteWalk() {
    UNBUILT;
}
