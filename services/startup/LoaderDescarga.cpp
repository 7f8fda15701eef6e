#include "services/startup/LoaderDescarga.h"

#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"

COMPONENT(LoaderDescarga)

void LoaderDescarga::Start() {
    if (Game::instance) Game::instance->ReleaseLoadedPlayers();
    platform::Resources::DropUnused();
    Loader::LoadSceneDescarga();
}
