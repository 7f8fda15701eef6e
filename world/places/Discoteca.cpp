#include "world/places/Discoteca.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/Seller.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/online/Logros.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/places/BlackMarket.h"

using namespace platform;

COMPONENT_FROM(Discoteca, PlaceEvent, goStore)

std::optional<float> Discoteca::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_party_disco->Value);
}

Routine Discoteca::cSetup() {
    co_await PlaceEvent::cSetup();
    PutRingUnderStar();
    LogInfo("Setting up Disco");
    co_await cBringFriends("AI_Party");

    const BlackMarket market;
    const std::vector<Spawn> spawns = GuestSpawns();
    for (std::size_t i = 1; i < spawns.size(); ++i) {  // the first place is kept for the company's person
        const Guest guest = NextGuest();
        if (!guest) continue;
        co_await cSpawnAt(guest, spawns[i]);
        if (spawns[i]->sellsStuff) market.Employ(*newcomer->seller);
        co_await NextFrame();
    }
    if (companyNPC && !spawns.empty()) {
        LogInfo("DISCOTECA COMPANY NPC = ", companyNPC->Name);
        co_await cSpawnAt(companyNPC, spawns.front());
    }
    co_await NextFrame();
    SetAutoStoryFriends();
    Show(goStore, market.IsOpen());
    Logros::Unlock(LogroID::ACH_DISCO);
}
