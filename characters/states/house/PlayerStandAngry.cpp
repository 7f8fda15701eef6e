#include "characters/states/house/PlayerStandAngry.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"

using namespace platform;

STATE(PlayerStandAngry, PS_StandAngry)

void PlayerStandAngry::OnEnterState() {
    manager.AnimatorSetTrigger("humiliated");
}

void PlayerStandAngry::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_StandAngry) manager.ChangeState(EPlayerStates::PS_Idle);
}
