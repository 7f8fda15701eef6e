#include "characters/content/fashion/PlayerCreateModaSetCraftState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/work/TGenericTaller.h"

STATE(PlayerCreateModaSetCraftState, PS_CreateModaSetCraft)

void PlayerCreateModaSetCraftState::OnEnterState() {
    BaseWorkbenchState::OnEnterState();
    if (auto* const bench = dynamic_cast<TGenericTaller*>(tObject.Get())) BeginWork(*bench, GetSpot());
}

void PlayerCreateModaSetCraftState::OnUpdate() {
    if (!tObject && manager.currentAction == EPlayerActions::PA_CreateModaSet) {
        // A better machine has taken the place of this one. The order begins again, and finds it.
        const PlayerStateManager::Order order = manager.currentOrderQueue;
        manager.PauseCurrentAction();
        manager.ResumAction(order);
    }
    if (!GoesOn(EPlayerActions::PA_CreateModaSet)) return;
    HoldPlace();
    if (IsBodyAtRest("house_moda_workshop")) Commit(VidstarAction::CreateModaSetThink);
}
