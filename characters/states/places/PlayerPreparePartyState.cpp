#include "characters/states/places/PlayerPreparePartyState.h"

#include "platform/core/Unbuilt.h"

void PlayerPreparePartyState::OnUpdate() {
    UNBUILT;
}
void PlayerPreparePartyState::OnEnterState() {
    UNBUILT;
}
void PlayerPreparePartyState::OnExitState() {
    UNBUILT;
}
