#include "characters/states/social/PlayerAskDateState.h"

#include "platform/core/Unbuilt.h"

void PlayerAskDateState::OnUpdate() {
    UNBUILT;
}
void PlayerAskDateState::OnEnterState() {
    UNBUILT;
}
void PlayerAskDateState::OnExitState() {
    UNBUILT;
}
