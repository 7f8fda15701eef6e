#include "characters/content/cooking/PlayerHouseCocinaState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarAction.h"

STATE(PlayerHouseCocinaState, PS_HouseCocina)

void PlayerHouseCocinaState::OnEnterState() {
    BaseCocinaState::OnEnterState();
    TakePlace(ToolAndFood, false);
}

void PlayerHouseCocinaState::Begin() {
    show_.Begin(cocinaData);
    manager.AnimatorResetTrigger("house_cocina_exit");
    manager.AnimatorSetTrigger("house_cocina");
}

void PlayerHouseCocinaState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_HouseCocina) {
        // Let the movement end first: the state ends when the person stands at rest again.
        manager.AnimatorSetTrigger("house_cocina_exit");
        if (IsBodyAtRest("idle")) manager.ChangeState(EPlayerStates::PS_Idle);
        return;
    }
    if (!HoldPlace()) return;
    Commit(VidstarAction::Recording);
    show_.Update();
    webcam_.Show(manager, show_.GetCamera());
}

void PlayerHouseCocinaState::OnExitState() {
    webcam_.Hide();
    if (HasBegun()) show_.Finish();
    BaseCocinaState::OnExitState();
}
