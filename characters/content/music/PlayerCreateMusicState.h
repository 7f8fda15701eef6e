// Writes a song.
#pragma once
#include "characters/content/video/BaseWritingState.h"

class PlayerCreateMusicState : public BaseWritingState {
public:
    explicit PlayerCreateMusicState(PlayerStateManager& manager);
};
