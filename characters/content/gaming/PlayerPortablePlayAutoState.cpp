#include "characters/content/gaming/PlayerPortablePlayAutoState.h"

#include "platform/core/Unbuilt.h"

void PlayerPortablePlayAutoState::OnUpdate() {
    UNBUILT;
}
void PlayerPortablePlayAutoState::OnEnterState() {
    UNBUILT;
}
void PlayerPortablePlayAutoState::OnExitState() {
    UNBUILT;
}
