#include "characters/states/movement/PlayerExitPhotocallState.h"

#include "characters/machine/StateTable.h"
#include "simulation/engine/Game.h"
#include "world/places/Photocall.h"

STATE(PlayerExitPhotocallState, PS_PhotocallExit)

void PlayerExitPhotocallState::OnEnterState() {
    BasePlayerState::OnEnterState();
    if (auto* photocall = dynamic_cast<Photocall*>(Game::instance->place.Get()))
        photocall->OnPlayerExitPhotocall();
}
