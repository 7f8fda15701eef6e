#include "characters/people/guests/HouseParty.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Party.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/World.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/places/Place.h"

using namespace platform;

namespace {

constexpr float betweenGuests = 1.2f;  // seconds: the door is narrow

// Those who were invited come first; other friends hear of it.
FriendData::Friends ChooseGuests(FriendData::Friends guests, std::size_t room) {
    for (DAO::Friend_data* one : FriendData::FindFriends())
        if (std::ranges::find(guests, one) == guests.end()) guests.push_back(one);
    std::erase_if(guests, [](const DAO::Friend_data* one) {
        return one->Relation == std::int64_t(EFriendRelation::Colaborator) ||
               Game::instance->GetPlayerInSceneWithId(one->Vidstar);
    });
    guests.resize(std::min(guests.size(), room));
    return guests;
}

Routine LetIn(FriendData::Friends guests) {
    for (std::size_t i = 0; i < guests.size() && Game::instance->isParty; ++i) {
        const Game::OnPlayerSpawned welcome = [dances = i % 3 != 2](const Game::Character& guest) {
            auto* mind = dynamic_cast<AI_Party*>(guest->currentAI.Get());
            if (!mind) return;
            mind->forceMove = true;
            mind->onlyDance = dances;
            mind->onlyDrink = !dances;
            if (!dances) guest->GiveDrink();
        };
        co_await Game::instance->SpawnPlayer(VidstarDAO::GetVidstar(guests[i]->Vidstar), "AI_Party", -1, -1,
                                             welcome);
        co_await Seconds(betweenGuests);
    }
}

}  // namespace

void HouseParty::Begin() {
    Game& game = *Game::instance;
    Engine& engine = *game.engine;
    VidstarController& host = *engine.vidstar;
    if (!host.futureParty || game.isParty) return;
    DAO::Event& event = *host.futureParty;
    const DAO::Event_data& kind = *EventDAO::GetEventData(event.Id_event);
    game.isParty = true;
    if (SoundManager* sounds = SoundManager::instance()) sounds->ChangeMusicScene("discoteca");
    engine.eventController->SetEvent(event, *host.data);
    engine.eventController->AddDresscodeScore();
    Place::MarkAttended(event);
    engine.eventController->Host(true);
    engine.lifeObjectives->CheckObjective("_mission_personality_party");
    host.BeginEventRates(kind);
    game.StartRoutine(LetIn(ChooseGuests(
        host.currentFriendsParty, std::size_t(HouseData::guests.at(std::size_t(engine.current_house))))));
}

void HouseParty::End() {
    EventController& score = *Engine::Get()->eventController;
    score.Host(false);
    score.currentEvent = nullptr;  // nothing more counts for it
    if (SoundManager* sounds = SoundManager::instance())
        sounds->ChangeMusicScene(World::Get().GetSceneName());
}
