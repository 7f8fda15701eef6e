#include "characters/states/places/PlayerSpeechState.h"

#include "platform/core/Unbuilt.h"

void PlayerSpeechState::OnUpdate() {
    UNBUILT;
}
void PlayerSpeechState::OnEnterState() {
    UNBUILT;
}
void PlayerSpeechState::OnExitState() {
    UNBUILT;
}
