#include "characters/states/social/BasePlayerInteractionState.h"

#include "platform/core/Unbuilt.h"

void BasePlayerInteractionState::OnUpdate() {
    UNBUILT;
}
void BasePlayerInteractionState::OnEnterState() {
    UNBUILT;
}
void BasePlayerInteractionState::OnExitState() {
    UNBUILT;
}
void BasePlayerInteractionState::IncreaseRelation() {
    UNBUILT;
}
void BasePlayerInteractionState::ListenToMe() {
    UNBUILT;
}
void BasePlayerInteractionState::StartAnimation(PlayerStateManager&) {
    UNBUILT;
}
