#include "characters/content/music/PlayerPlayMusicAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayMusicAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerPlayMusicAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerPlayMusicAutoState::OnExitState() {
    UNBUILT;
}
void PlayerPlayMusicAutoState::StopAnimation() {
    UNBUILT;
}
