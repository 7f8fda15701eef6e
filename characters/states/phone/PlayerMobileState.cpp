#include "characters/states/phone/PlayerMobileState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "characters/states/phone/HeldPhone.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"

using enum EPlayerStates;

STATE(PlayerMobileState, PS_Mobile)

void PlayerMobileState::EnterIfIdle(PlayerStateManager& character) {
    if (character.currentStateEnum != PS_Idle || character.currentAction != EPlayerActions::PA_None ||
        character.HasOrders() || !character.currentState->IsBodyAtRest("idle"))
        return;
    character.ChangeState(PS_Mobile);
}

void PlayerMobileState::OnEnterState() {
    manager.AnimatorResetTrigger("mobile_out");
    manager.AnimatorSetTrigger("mobile_in");
    HeldPhone::Take(manager);
    if (Game::instance->cameras) Game::instance->cameras->SetMainCamera(false);
}

void PlayerMobileState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_None) {  // another action has begun
        Ui::HideScreen(EPopup::Mobile);
        return manager.ChangeState(PS_Idle);
    }
    if (manager.HasOrders() || !Ui::IsScreenActive(EPopup::Mobile)) manager.ChangeState(PS_Idle);
}

void PlayerMobileState::OnExitState() {
    HeldPhone::PutAway(manager);
}
