#include "characters/content/music/PlayerGuitarUseState.h"

#include "platform/core/Unbuilt.h"

void PlayerGuitarUseState::OnUpdate() {
    UNBUILT;
}
void PlayerGuitarUseState::OnEnterState() {
    UNBUILT;
}
void PlayerGuitarUseState::OnExitState() {
    UNBUILT;
}
