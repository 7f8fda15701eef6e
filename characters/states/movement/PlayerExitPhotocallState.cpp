#include "characters/states/movement/PlayerExitPhotocallState.h"

#include "characters/machine/StateTable.h"
#include "simulation/scene/Game.h"
#include "world/places/Photocall.h"
#include "world/places/PlaceModaStudio.h"

STATE(PlayerExitPhotocallState, PS_PhotocallExit)

void PlayerExitPhotocallState::OnEnterState() {
    Place* const place = Game::instance->place.Get();
    if (auto* photocall = dynamic_cast<Photocall*>(place)) photocall->OnPlayerExitPhotocall();
    if (auto* studio = dynamic_cast<PlaceModaStudio*>(place)) studio->OnPlayerExitScene();
}
