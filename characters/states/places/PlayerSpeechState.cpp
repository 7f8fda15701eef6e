#include "characters/states/places/PlayerSpeechState.h"

#include "characters/machine/PlayerStateManager.h"

void PlayerSpeechState::OnEnterState() {
    BasePlayerState::OnEnterState();
    manager.AnimatorSetTrigger("speech");
}
void PlayerSpeechState::OnUpdate() {
    BasePlayerState::OnUpdate();  // until somebody else ends it
}
void PlayerSpeechState::OnExitState() {}
