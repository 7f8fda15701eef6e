#include "characters/states/movement/PlayerExitPhotocallState.h"

#include "simulation/engine/Game.h"
#include "world/places/Photocall.h"

void PlayerExitPhotocallState::OnEnterState() {
    BasePlayerState::OnEnterState();
    if (auto* photocall = dynamic_cast<Photocall*>(Game::instance->place.Get()))
        photocall->OnPlayerExitPhotocall();
}
