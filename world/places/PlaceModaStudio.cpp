#include "world/places/PlaceModaStudio.h"

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_event_data.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT_FROM(PlaceModaStudio, PlaceEvent)

static int DrawStars(std::int64_t occasionId) {
    const auto occasion = DAO::DAOExcel::Moda_event_data->getByid(occasionId);
    return occasion ? Random::Shared().Range(int(occasion->Min_npc_vip), int(occasion->Max_npc_vip) + 1) : 0;
}

std::optional<float> PlaceModaStudio::SecondsPerDay() const {
    return Engine::seconds_per_day_party_moda_event;
}

Routine PlaceModaStudio::cSetup() {
    co_await PlaceEvent::cSetup();
    Ui::ShowHud(true);
    co_await cBringFriends("AI_FollowPlayer");

    std::vector<Spawn> free = GuestSpawns();
    int guests = 0;
    for (int stars = DrawStars(evento->Param1); stars > 0 && !free.empty(); --stars) {
        const Spawn spawn = TakeOne(free);
        const Guest star = GetRandomVidstarOverRank();
        if (!star) continue;
        co_await cSpawnAt(star, spawn);
        co_await NextFrame();
        ++guests;
    }
    for (; guests < totalOpenPositions - 1 && !free.empty(); ++guests) {
        const Spawn spawn = TakeOne(free);
        const Guest guest = NextGuest();
        if (!guest) continue;
        co_await cSpawnAt(guest, spawn);
        co_await NextFrame();
    }
    if (companyNPC && !free.empty()) co_await cSpawnAt(companyNPC, TakeOne(free));
    co_await NextFrame();
    SetAutoStoryFriends();
}

void PlaceModaStudio::OnPlayerExitScene() {
    if (Game::instance->loading) return;  // home is already being loaded
    GiveUpFilming();
    GoHome();
}
