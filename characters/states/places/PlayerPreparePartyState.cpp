#include "characters/states/places/PlayerPreparePartyState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/engine/Game.h"

STATE(PlayerPreparePartyState, PS_PrepareParty)

void PlayerPreparePartyState::OnEnterState() {
    BasePlayerState::OnEnterState();
    manager.AnimatorSetTrigger("idle");
    manager.currentAction = EPlayerActions::PA_None;
    Game::instance->SetUpParty();
}
void PlayerPreparePartyState::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (manager.currentAction != EPlayerActions::PA_PreparePartyInvite)
        manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerPreparePartyState::OnExitState() {}
