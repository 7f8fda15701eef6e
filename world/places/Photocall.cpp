#include "world/places/Photocall.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/places/Actes.h"

using namespace platform;

COMPONENT_FROM(Photocall, PlaceEvent)

namespace {

// What the company's person gives away: the launched game, or a new game for the launched console.
const DAO::Gaming_game* PresentOfTheLaunch() {
    if (Actes::indexGameToPresentInGames != -1)
        return GamingGameLibraryDAO::GetGameForID(Actes::indexGameToPresentInGames);
    const auto console = GamingPlatformDAO::GetPlatformById(Actes::consoleToPresent);
    if (!console || console->Is_mobile) return nullptr;
    const DAO::Gaming_game* game = GamingGameLibraryDAO::GenerateGameFor(*console);
    if (game) LogInfo("Game presentation to give if is console = ", game->Name);
    return game;
}

}  // namespace

Routine Photocall::cSetup() {
    co_await PlaceEvent::cSetup();
    PutRingUnderStar();
    Ui::ShowHud(true);
    co_await cBringFriends("AI_FollowPlayer");
    const bool isLaunch = EventDAO::GetType(*evento) == EventDAO::EType::Presentacion;
    const DAO::Gaming_game* present = isLaunch ? PresentOfTheLaunch() : nullptr;

    std::vector<Spawn> free = GuestSpawns();
    for (int i = 0; i < totalOpenPositions - 1 && !free.empty(); ++i) {
        const Spawn spawn = TakeOne(free);
        const Guest guest = NextGuest();
        if (!guest) continue;
        co_await cSpawnAt(guest, spawn);
        co_await NextFrame();
    }
    if (companyNPC && !free.empty()) {
        co_await cSpawnAt(companyNPC, TakeOne(free));
        newcomer->hasGamePresentation = present != nullptr;
        if (present) newcomer->gamePresentationID = int(present->Id);
    }
    Engine::Get()->isTimePaused = true;
    co_await NextFrame();
    SetAutoStoryFriends();
}

void Photocall::OnPlayerExitPhotocall() {
    if (Game::instance->loading) return;  // the next scene is already being loaded
    GiveUpFilming();
    if (EventDAO::GetType(*evento) != EventDAO::EType::Cine) return Game::instance->OnPartyOutsideFinished();
    HandOverGame();
    Loader::LoadScene("cinema");
}
