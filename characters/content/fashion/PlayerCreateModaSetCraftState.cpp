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
    if (!GoesOn(EPlayerActions::PA_CreateModaSet)) return;
    HoldPlace();
    if (IsBodyAtRest("house_moda_workshop")) Commit(VidstarAction::CreateModaSetThink);
}
