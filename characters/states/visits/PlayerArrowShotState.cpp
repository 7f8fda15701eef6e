#include "characters/states/visits/PlayerArrowShotState.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/computer/TComputer.h"

STATE(PlayerArrowShotState, PS_ArrowShot)

// What the arrow says and does: ArrowPrefabsEventListener.
void PlayerArrowShotState::OnEnterState() {
    BasePlayerState::OnEnterState();
    didEnter_ = false;
    if (manager.chrMoveto) manager.chrMoveto->Disable();
    manager.AnimatorSetTrigger("shoot");
}

void PlayerArrowShotState::OnUpdate() {
    BasePlayerState::OnUpdate();
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    const auto* computer = order ? dynamic_cast<const TComputer*>(order->targetObject.Get()) : nullptr;
    if (computer && computer->trStartShot)
        TurnTo(platform::TurnTowards(computer->trStartShot->GetForward()), 10);
    didEnter_ = didEnter_ || manager.root_animator_player()->IsIn("anim_arrow_shot");
    if (!didEnter_ || !IsBodyAtRest("idle")) return;
    manager.currentAction = EPlayerActions::PA_None;
    manager.ChangeState(EPlayerStates::PS_Idle);
}
void PlayerArrowShotState::OnExitState() {}
