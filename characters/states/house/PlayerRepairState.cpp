#include "characters/states/house/PlayerRepairState.h"

#include "platform/core/Unbuilt.h"

void PlayerRepairState::OnUpdate() {
    UNBUILT;
}
void PlayerRepairState::OnEnterState() {
    UNBUILT;
}
void PlayerRepairState::OnExitState() {
    UNBUILT;
}
