#include "characters/content/music/PlayerPlayMusicDuoState.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayMusicDuoState::OnUpdate() {
    UNBUILT;
}
void PlayerPlayMusicDuoState::OnEnterState() {
    UNBUILT;
}
void PlayerPlayMusicDuoState::OnExitState() {
    UNBUILT;
}
void PlayerPlayMusicDuoState::DoItWithMe() {
    UNBUILT;
}
void PlayerPlayMusicDuoState::StartAnimation() {
    UNBUILT;
}
void PlayerPlayMusicDuoState::StopAnimation() {
    UNBUILT;
}
