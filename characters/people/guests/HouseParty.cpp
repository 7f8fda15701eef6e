#include "characters/people/guests/HouseParty.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Party.h"
#include "characters/people/visitors/AI_IntruderPlay.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/World.h"
#include "services/saving/OnlyInSaves.h"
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

constexpr float betweenGuests = 1.2f;  // seconds; guests come one by one, because the door is narrow
constexpr std::string_view keptParty = "party";
constexpr std::string_view guestsToCome = "party_guests_to_come";
constexpr float timeParts = 10'000;  // parts of a game day, to save times as whole numbers

// How many guests may still come, besides those who are here.
std::size_t RoomForGuests() {
    const auto inAll = std::size_t(HouseData::guests.at(std::size_t(Engine::Get()->current_house)));
    const auto here = std::ranges::count_if(Game::instance->friends, [](const Ref<PlayerStateManager>& one) {
        return one && dynamic_cast<const AI_Party*>(one->currentAI.Get());
    });
    return inAll - std::min(inAll, std::size_t(here));
}

// Chooses at most `room` guests: the invited friends first, then other people whom the player knows.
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

bool IsGameNight() {
    return EventDAO::GetType(*Engine::Get()->vidstar->futureParty) == EventDAO::EType::JugarCasa;
}

void BeginToPlay(AI_IntruderPlay& guest) {
    guest.onceSalutation = true;  // because each greeting is a message that the player has to close
    guest.timeAction = 0;
}

void BeginToDance(AI_Party& guest, bool dances) {
    guest.forceMove = true;
    guest.onlyDance = dances;
    guest.onlyDrink = !dances;
    if (!dances) guest.manager->GiveDrink();
}

// On a game night, every other guest plays. The rest dance or drink, as at any party.
Routine LetIn(FriendData::Friends guests) {
    DAO::SaveNumber(guestsToCome, std::ssize(guests));
    for (std::size_t i = 0; i < guests.size() && Game::instance->isParty; ++i) {
        const Game::OnPlayerSpawned welcome = [dances = i % 3 != 2](const Game::Character& guest) {
            AI_Base* const mind = guest->currentAI.Get();
            if (auto* player = dynamic_cast<AI_IntruderPlay*>(mind)) BeginToPlay(*player);
            if (auto* dancer = dynamic_cast<AI_Party*>(mind)) BeginToDance(*dancer, dances);
        };
        const bool plays = IsGameNight() && i % 2 == 0;
        DAO::AddToSavedNumber(guestsToCome, -1);
        co_await Game::instance->SpawnPlayer(VidstarDAO::GetVidstar(guests[i]->Vidstar),
                                             plays ? "AI_IntruderPlay" : "AI_Party", -1, -1, welcome);
        co_await Seconds(betweenGuests);
    }
}

// After a party has been loaded from a save, lets in as many guests as hadn't come yet. So once all have
// come, nobody who was sent home returns.
Routine LetInTheOthers() {
    co_await Seconds(betweenGuests);
    const auto toCome = DAO::SavedNumber(guestsToCome, std::int64_t(RoomForGuests()));
    co_await LetIn(ChooseGuests(Engine::Get()->vidstar->currentFriendsParty, std::size_t(toCome)));
}

void Open(DAO::Event& event) {
    Engine& engine = *Engine::Get();
    Game::instance->isParty = true;
    if (SoundManager* sounds = SoundManager::instance()) sounds->ChangeMusicScene("discoteca");
    engine.eventController->SetEvent(event, *engine.vidstar->data);
    engine.eventController->AddDresscodeScore();
    engine.eventController->Host(true);
    engine.vidstar->BeginEventRates(*EventDAO::GetEventData(event.Id_event));
}

}  // namespace

void HouseParty::Begin() {
    Engine& engine = *Engine::Get();
    VidstarController& host = *engine.vidstar;
    if (!host.futureParty || Game::instance->isParty) return;
    Open(*host.futureParty);
    Place::MarkAttended(*host.futureParty);
    engine.lifeObjectives->CheckObjective("_mission_personality_party");
    Game::instance->StartRoutine(LetIn(ChooseGuests(host.currentFriendsParty, RoomForGuests())));
}

void HouseParty::Note() {
    const VidstarController& host = *Engine::Get()->vidstar;
    if (Game::instance->isParty && host.futureParty)
        OnlyInSaves::Add(keptParty, {"",
                                     {std::llround(host.GetRemainingPartyTime() * timeParts),
                                      std::llround(host.GetTotalPartyTime() * timeParts)}});
}

void HouseParty::GoOn() {
    const auto kept = OnlyInSaves::Take(keptParty);
    const auto event = Engine::Get()->eventController->LeftHalfway();
    if (kept.empty() || !event) return;
    VidstarController& host = *Engine::Get()->vidstar;
    EventController::PrepareFor(*event);
    host.partyTime = float(kept.front().numbers.at(1)) / timeParts;
    host.partyRemainingTime = float(kept.front().numbers.at(0)) / timeParts;
    Open(*event);
    Game::instance->StartRoutine(LetInTheOthers());
}

void HouseParty::End() {
    EventController& score = *Engine::Get()->eventController;
    score.Host(false);
    score.currentEvent = nullptr;  // what happens now doesn't count for the party
    if (SoundManager* sounds = SoundManager::instance())
        sounds->ChangeMusicScene(World::Get().GetSceneName());
}
