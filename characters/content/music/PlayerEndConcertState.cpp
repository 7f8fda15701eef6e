#include "characters/content/music/PlayerEndConcertState.h"

#include "platform/core/Unbuilt.h"

void PlayerEndConcertState::OnUpdate() {
    UNBUILT;
}
void PlayerEndConcertState::OnEnterState() {
    UNBUILT;
}
void PlayerEndConcertState::OnExitState() {
    UNBUILT;
}
void PlayerEndConcertState::StopAnimation() {
    UNBUILT;
}
