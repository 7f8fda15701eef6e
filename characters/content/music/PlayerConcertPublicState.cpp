#include "characters/content/music/PlayerConcertPublicState.h"

#include "platform/core/Unbuilt.h"

void PlayerConcertPublicState::OnUpdate() {
    UNBUILT;
}
void PlayerConcertPublicState::OnEnterState() {
    UNBUILT;
}
void PlayerConcertPublicState::OnExitState() {
    UNBUILT;
}
void PlayerConcertPublicState::StopAnimation() {
    UNBUILT;
}
