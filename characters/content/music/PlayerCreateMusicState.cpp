#include "characters/content/music/PlayerCreateMusicState.h"

#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarAction.h"

STATE(PlayerCreateMusicState, PS_CreateMusic)

PlayerCreateMusicState::PlayerCreateMusicState(PlayerStateManager& manager)
    : BaseWritingState(manager, EPlayerActions::PA_CreateMusic, VidstarAction::CreateMusic) {}
