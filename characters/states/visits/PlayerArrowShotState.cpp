#include "characters/states/visits/PlayerArrowShotState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/computer/TComputer.h"

STATE(PlayerArrowShotState, PS_ArrowShot)

// For a visitor who shoots an arrow at the computer. The game sends no such visitor.
// `CharacterAnimationEventsHandler` decides what happens to the computer.
PlayerArrowShotState::PlayerArrowShotState(PlayerStateManager& manager)
    : BaseArrowState(manager, {"shoot", "anim_arrow_shot"}) {}

void PlayerArrowShotState::OnUpdate() {
    const PlayerStateManager::Order& order = manager.currentOrderQueue;
    const auto* computer = order ? dynamic_cast<const TComputer*>(order->targetObject.Get()) : nullptr;
    if (computer && computer->trStartShot)
        TurnTo(platform::TurnTowards(computer->trStartShot->GetForward()), 10);
    if (!IsDone()) return;
    manager.EndAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
}
