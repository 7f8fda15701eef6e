#include "world/places/Barco.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/Seller.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/online/Logros.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/places/BlackMarket.h"

using namespace platform;

COMPONENT_FROM(Barco, PlaceEvent, goStore)

static constexpr int starsInvited = 20;

std::optional<float> Barco::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_party_disco->Value);
}

Routine Barco::cSetup() {
    co_await PlaceEvent::cSetup();
    PutRingUnderStar();
    co_await cBringFriends("AI_Party");

    const BlackMarket market;
    const std::vector<Spawn> spawns = GuestSpawns();
    const std::vector<DAO::Vidstar*> best = VidstarDAO::GetBestVidstarsList(0, starsInvited);
    for (std::size_t i = 1; i < std::min(spawns.size(), best.size()); ++i) {
        Guest guest = best[i];
        // If this guest is missing or already on board, leave the place empty. Only a stall gets somebody
        // else, because it needs a seller.
        if (!guest || Game::instance->GetPlayerInSceneWithId(guest->Id))
            guest = spawns[i]->sellsStuff ? GetRandomVidstarOverRank() : nullptr;
        if (!guest) continue;
        co_await cSpawnAt(guest, spawns[i]);
        if (spawns[i]->sellsStuff) market.Employ(*newcomer->seller);
        co_await NextFrame();
    }
    if (companyNPC && !spawns.empty()) co_await cSpawnAt(companyNPC, spawns.front());
    Show(goStore, market.IsOpen());
    Logros::Unlock(LogroID::ACH_DISCO);
}
