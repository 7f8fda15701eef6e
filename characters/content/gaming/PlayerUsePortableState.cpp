#include "characters/content/gaming/PlayerUsePortableState.h"

#include "platform/core/Unbuilt.h"

void PlayerUsePortableState::OnUpdate() {
    UNBUILT;
}
void PlayerUsePortableState::OnEnterState() {
    UNBUILT;
}
void PlayerUsePortableState::OnExitState() {
    UNBUILT;
}
