#include "characters/states/places/PlayerSpeechState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"

STATE(PlayerSpeechState, PS_Speech)

void PlayerSpeechState::OnEnterState() {
    manager.AnimatorSetTrigger("speech");
}
