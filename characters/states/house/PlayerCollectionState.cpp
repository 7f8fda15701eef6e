#include "characters/states/house/PlayerCollectionState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "world/furnishing/shelves/GameShelf.h"
#include "world/objects/collections/TCollectionGames.h"

using namespace platform;

STATE(PlayerCollectionState, PS_Collection)

void PlayerCollectionState::OnEnterState() {
    const Ref<GameShelf> shelf = Engine::Get()->gamesShelf;
    if (!manager.currentOrderQueue || !shelf) return;
    const bool isGames = dynamic_cast<TCollectionGames*>(manager.currentOrderQueue->targetObject.Get());
    collection = isGames ? CollectioType::Games : CollectioType::Consoles;
    if (isGames)
        shelf->StartFirstCameraTransition();
    else
        shelf->StartSecondCameraTransition();
}

void PlayerCollectionState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_Collection) manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerCollectionState::OnExitState() {
    if (collection == CollectioType::Consoles) Ui::HideAllScreens();
    if (const Ref<GameShelf> shelf = Engine::Get()->gamesShelf) shelf->StartCloseCameraTransition();
}
