#include "characters/states/places/PlayerPreparePartyState.h"

#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/people/guests/HouseParty.h"
#include "simulation/scene/Game.h"

STATE(PlayerPreparePartyState, PS_PrepareParty)

void PlayerPreparePartyState::OnEnterState() {
    manager.AnimatorSetTrigger("idle");
    manager.EndAction();
    Game::instance->SetCurrentFloor(manager.currentFloor);
    CameraMove::ShowThing(manager.GetObject());
    HouseParty::Begin();
}
void PlayerPreparePartyState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_PreparePartyInvite)
        manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerPreparePartyState::OnExitState() {}
