#include "characters/states/places/PlayerButacaState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/TActionObject.h"

using namespace platform;
using enum EPlayerStates;

STATE(PlayerButacaState, PS_Butaca)

void PlayerButacaState::OnEnterState() {
    sits_ = IsBodyAtRest("butaca_idle");
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    seat_ = order ? dynamic_cast<TActionObject*>(order->targetObject.Get()) : nullptr;
    if (!seat_ || seat_->isBeingUsed || !seat_->trStart) {
        seat_ = nullptr;
        manager.EndAction();
        return manager.ChangeState(PS_Idle);
    }
    seat_->isBeingUsed = true;
    stand_ = manager.GetObject().GetPosition();
    manager.currentObject = seat_.Get();
    if (manager.chrMoveto) manager.chrMoveto->Disable();
}

void PlayerButacaState::OnUpdate() {
    const EPlayerActions action = manager.currentAction;
    if (!seat_ || action != EPlayerActions::PA_Butaca)
        return manager.ChangeState(seat_ && action == EPlayerActions::PA_Talk_Interaction ? PS_Talk
                                                                                          : PS_Idle);
    PullTo(*seat_->trStart, 8, 0);
    if (!sits_ && RotateUpdate(TurnTowards(seat_->trStart->GetForward()))) {
        sits_ = true;
        manager.AnimatorSetTrigger("butaca_in");
    }
}

void PlayerButacaState::OnExitState() {
    if (!seat_) return;
    seat_->isBeingUsed = false;
    seat_ = nullptr;
    manager.GetObject().SetPosition(stand_);
}
