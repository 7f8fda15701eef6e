#include "characters/states/house/PlayerStandAngry.h"

#include "platform/core/Unbuilt.h"

void PlayerStandAngry::OnUpdate() {
    UNBUILT;
}
void PlayerStandAngry::OnEnterState() {
    UNBUILT;
}
void PlayerStandAngry::OnExitState() {
    UNBUILT;
}
