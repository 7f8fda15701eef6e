#include "characters/states/visits/PlayerGiveMonitorState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Savegame.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/ways/TDoor.h"

STATE(PlayerGiveMonitorState, PS_GiveMonitor)

PlayerGiveMonitorState::PlayerGiveMonitorState(PlayerStateManager& manager)
    : BaseMonitorErrand(manager, "give_monitor", "giveMonitor") {}

TMonitor* PlayerGiveMonitorState::FindMonitor() const {
    return manager.monitorToGive ? manager.monitorToGive->GetComponent<TMonitor>() : nullptr;
}

void PlayerGiveMonitorState::OnExitState() {
    BaseMonitorErrand::OnExitState();
    const Game::Character player = PlayersBody();
    const bool waitedToMove = Loader::Here().house == 0 && Engine::Get()->savegameData->House > 0;
    if (waitedToMove && player && !player->QueueContainsAction(EOrderActions::OA_Move))
        player->EnqueueAction(OrderQueue(EOrderActions::OA_Move, player, FindThing<TDoor>()));
    if (TComputer* computer = FindThing<TComputer>()) computer->UpdateIsComplete();
}
