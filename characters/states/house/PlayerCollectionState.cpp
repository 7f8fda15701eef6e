#include "characters/states/house/PlayerCollectionState.h"

#include "platform/core/Unbuilt.h"

void PlayerCollectionState::OnUpdate() {
    UNBUILT;
}
void PlayerCollectionState::OnEnterState() {
    UNBUILT;
}
void PlayerCollectionState::OnExitState() {
    UNBUILT;
}
