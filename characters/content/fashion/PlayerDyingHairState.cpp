#include "characters/content/fashion/PlayerDyingHairState.h"

#include "platform/core/Unbuilt.h"

void PlayerDyingHairState::OnUpdate() {
    UNBUILT;
}
void PlayerDyingHairState::OnEnterState() {
    UNBUILT;
}
void PlayerDyingHairState::OnExitState() {
    UNBUILT;
}
float PlayerDyingHairState::MaxTime() const {
    return UNBUILT;
}
platform::Routine PlayerDyingHairState::Repositioning(platform::Ref<PlayerDyingHairState>) {
    return UNBUILT;
}
