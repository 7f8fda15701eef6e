#include "characters/content/fashion/GoToWorkbench.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "data/tables/Moda_shop_data.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TGenericTaller.h"

void GoToWorkbench(ModaShopDAO::WorkshopType kind, EPlayerStates work) {
    const auto owned = ModaShopDAO::GetWorkshopOwned(kind);
    const platform::Ref<TObject> bench = FindThing<TGenericTaller>(
        [&](const TGenericTaller& one) { return owned && platform::NameOf(one.taller) == owned->Product; });
    const auto character = Game::instance->GetSelectedPlayerStateManager();
    if (!bench || !character) return;
    // A meal that is broken off would begin again afterwards, and take another portion from the fridge.
    if (auto* const meal = dynamic_cast<PlayerUseFreezerState*>(character->currentState)) meal->EatUp();
    character->EndIfDone();
    const PlayerStateManager::Order interrupted = character->currentOrderQueue;
    if (interrupted && interrupted->isActive) {  // an order that the player has paused stays paused
        character->PauseCurrentAction();
        character->ResumAction(interrupted);
    }
    character->BeginNow({EOrderActions::OA_CreateModaSet, character, bench}, work,
                        EPlayerActions::PA_CreateModaSet);
    character->ChangeState(EPlayerStates::PS_Idle);
}

bool IsDyeing(EPlayerStates work) {
    return work == EPlayerStates::PS_DyeCloth || work == EPlayerStates::PS_DyeHair;
}
