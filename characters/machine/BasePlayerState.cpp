#include "characters/machine/BasePlayerState.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"

void BasePlayerState::OnUpdate() {
    UNBUILT;
}
void BasePlayerState::OnEnterState() {
    UNBUILT;
}
bool BasePlayerState::RotateUpdate(platform::quat) {
    return UNBUILT;
}
bool BasePlayerState::ReadyToStartAnimation(const PlayerStateManager*) const {
    return UNBUILT;
}
bool BasePlayerState::ReadyToStartDuo() const {
    return UNBUILT;
}
void BasePlayerState::ForceEndState(PlayerStateManager&) {
    UNBUILT;
}
