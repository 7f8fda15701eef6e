#include "characters/states/house/PlayerStandAngry.h"

#include "characters/machine/PlayerStateManager.h"

using namespace platform;

void PlayerStandAngry::OnEnterState() {
    BasePlayerState::OnEnterState();
    manager.AnimatorSetTrigger("humiliated");
}

void PlayerStandAngry::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (manager.currentAction != EPlayerActions::PA_StandAngry) manager.ChangeState(EPlayerStates::PS_Idle);
}
