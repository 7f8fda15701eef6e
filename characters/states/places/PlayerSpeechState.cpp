#include "characters/states/places/PlayerSpeechState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"

STATE(PlayerSpeechState, PS_Speech)

void PlayerSpeechState::OnEnterState() {
    BasePlayerState::OnEnterState();
    manager.AnimatorSetTrigger("speech");
}
void PlayerSpeechState::OnUpdate() {
    BasePlayerState::OnUpdate();  // until somebody else ends it
}
void PlayerSpeechState::OnExitState() {}
