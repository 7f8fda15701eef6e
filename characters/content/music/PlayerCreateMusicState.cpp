#include "characters/content/music/PlayerCreateMusicState.h"

#include "platform/core/Unbuilt.h"

void PlayerCreateMusicState::OnUpdate() {
    UNBUILT;
}
void PlayerCreateMusicState::OnEnterState() {
    UNBUILT;
}
void PlayerCreateMusicState::OnExitState() {
    UNBUILT;
}
