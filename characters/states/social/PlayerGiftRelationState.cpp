#include "characters/states/social/PlayerGiftRelationState.h"

#include "platform/core/Unbuilt.h"

void PlayerGiftRelationState::OnUpdate() {
    UNBUILT;
}
void PlayerGiftRelationState::OnEnterState() {
    UNBUILT;
}
void PlayerGiftRelationState::OnExitState() {
    UNBUILT;
}
