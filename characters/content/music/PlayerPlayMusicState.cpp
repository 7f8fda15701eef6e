#include "characters/content/music/PlayerPlayMusicState.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayMusicState::OnUpdate() {
    UNBUILT;
}
void PlayerPlayMusicState::OnEnterState() {
    UNBUILT;
}
void PlayerPlayMusicState::OnExitState() {
    UNBUILT;
}
void PlayerPlayMusicState::StopAnimation() {
    UNBUILT;
}
