#include "characters/states/places/PlayerButacaState.h"

#include "platform/core/Unbuilt.h"

void PlayerButacaState::OnUpdate() {
    UNBUILT;
}
void PlayerButacaState::OnEnterState() {
    UNBUILT;
}
void PlayerButacaState::OnExitState() {
    UNBUILT;
}
