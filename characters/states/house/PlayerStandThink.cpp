#include "characters/states/house/PlayerStandThink.h"

#include "platform/core/Unbuilt.h"

void PlayerStandThink::OnUpdate() {
    UNBUILT;
}
void PlayerStandThink::OnEnterState() {
    UNBUILT;
}
void PlayerStandThink::OnExitState() {
    UNBUILT;
}
