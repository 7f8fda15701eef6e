#include "characters/people/guests/HouseParty.h"

#include <algorithm>
#include <functional>
#include <tuple>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Party.h"
#include "characters/people/guests/PartyGuests.h"
#include "characters/people/visitors/AI_IntruderPlay.h"
#include "data/OfThisGame.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "services/interface/StaleNews.h"
#include "services/interface/Ui.h"
#include "services/saving/OnlyInSaves.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/places/Place.h"

using namespace platform;

namespace {

constexpr float betweenGuests = 1.2f;  // seconds; guests come one by one, because the door is narrow
constexpr std::string_view keptParty = "party";
constexpr std::string_view keptGuests = "party_guests";
constexpr float timeParts = 10'000;  // parts of a game day, to save times as whole numbers

// Who will still come, in this order. While the player is asked, it is who comes without an answer.
struct Plan {
    PartyGuests::Vidstars toCome;
    bool isAsked = false;
};
DAO::OfThisGame<Plan> plan;

// How many more guests may come. Those who dance or drink here count as guests, but those who play don't.
std::size_t RoomForGuests() {
    const auto inAll = std::size_t(HouseData::guests.at(std::size_t(Engine::Get()->current_house)));
    const auto here = std::ranges::count_if(Game::instance->friends, [](const Ref<PlayerStateManager>& one) {
        return one && dynamic_cast<const AI_Party*>(one->currentAI.Get());
    });
    return inAll - std::min(inAll, std::size_t(here));
}

// Lists everybody who could come: the invited friends first, then the people who are closest to the player.
PartyGuests ListGuests() {
    const FriendData::Friends& invited = Engine::Get()->vidstar->currentFriendsParty;
    const auto isInvited = [&](DAO::Friend_data* one) { return std::ranges::count(invited, one) > 0; };
    FriendData::Friends known = FriendData::FindFriends();
    std::erase_if(known, isInvited);
    known.insert(known.end(), invited.begin(), invited.end());  // there may be strangers among them
    std::ranges::stable_sort(known, std::greater(), [&](DAO::Friend_data* one) {
        return std::tuple(isInvited(one), one->Relation, FriendData::GetPercent(*one));
    });
    PartyGuests guests{.room = RoomForGuests()};
    for (DAO::Friend_data* one : known) {
        if (one->Relation == std::int64_t(EFriendRelation::Colaborator) ||
            Game::instance->GetPlayerInSceneWithId(one->Vidstar))
            continue;
        guests.known.push_back(one->Vidstar);
        guests.invited += isInvited(one);
    }
    return guests;
}

bool IsGameNight() {
    return EventDAO::GetType(*Engine::Get()->eventController->GetEvent()) == EventDAO::EType::JugarCasa;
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
Routine LetIn() {
    for (int i = 0; !plan->toCome.empty() && Game::instance->IsPartyOn(); ++i) {
        const Game::OnPlayerSpawned welcome = [dances = i % 3 != 2](const Game::Character& guest) {
            AI_Base* const mind = guest->currentAI.Get();
            if (auto* player = dynamic_cast<AI_IntruderPlay*>(mind)) BeginToPlay(*player);
            if (auto* dancer = dynamic_cast<AI_Party*>(mind)) BeginToDance(*dancer, dances);
        };
        const bool plays = IsGameNight() && i % 2 == 0;
        const std::int64_t next = plan->toCome.front();
        const auto guest = VidstarDAO::GetVidstar(next);
        const bool comes = guest && !Game::instance->GetPlayerInSceneWithId(next);
        if (comes)
            co_await Game::instance->SpawnPlayer(guest, plays ? "AI_IntruderPlay" : "AI_Party", -1, -1,
                                                 welcome);
        std::erase(plan->toCome, next);  // only now, so that a save made meanwhile doesn't lose the guest
        if (comes) co_await Seconds(betweenGuests);
    }
}

// Asks until there is an answer, because another screen or a message may be in the way.
Routine AskWhoComes() {
    constexpr float opens = .5f;  // seconds that the list needs to open
    while (plan->isAsked && Game::instance->IsPartyOn()) {
        if (Ui::IsThereSomePopupOrScreenVisible()) {
            co_await NextFrame();
            continue;
        }
        PartyGuests guests = ListGuests();
        guests.answered = [](PartyGuests::Vidstars chosen) { *plan = {std::move(chosen), false}; };
        Ui::ShowScreen(std::move(guests));
        co_await Seconds(opens);
        co_await Until([] { return !plan->isAsked || !Ui::IsScreenActive(EPopup::PartyGuests); });
    }
    co_await LetIn();
}

// Decides who comes. The player is asked only if the house has no room for all, but for more than the
// invited.
void Invite() {
    PartyGuests guests = ListGuests();
    const bool isChoice = guests.known.size() > guests.room && guests.invited < guests.room;
    guests.known.resize(std::min(guests.known.size(), guests.room));
    *plan = {std::move(guests.known), isChoice && Ui::Exists()};
}

Routine LetInTheOthers() {
    co_await Seconds(betweenGuests);
    co_await AskWhoComes();
}

News About(std::string_view key) {
    News news(News::EType::AGENDA);
    news.color = News::eventcolor::blue;
    news.title = LocaleManager::getLiteral(Join(key, "_title"));
    news.des = LocaleManager::getLiteral(key);
    return news;
}

Routine WarnBeforeTheEnd() {
    constexpr float soon = 1.f / 24;  // days
    co_await Until([] {
        return !Game::instance->IsPartyOn() || Engine::Get()->vidstar->GetRemainingPartyTime() < soon;
    });
    if (Game::instance->IsPartyOn()) Ui::Tell(About("party_ends_soon"));
}

void Open(DAO::Event& event) {
    Engine& engine = *Engine::Get();
    if (SoundManager* sounds = SoundManager::instance()) sounds->ChangeMusicScene("discoteca");
    engine.eventController->SetEvent(event, *engine.vidstar->data);
    engine.eventController->AddDresscodeScore();
    engine.vidstar->BeginEventRates(*EventDAO::GetEventData(event.Id_event));
    Game::instance->StartRoutine(WarnBeforeTheEnd());
}

}  // namespace

void HouseParty::Begin() {
    Engine& engine = *Engine::Get();
    const auto event = engine.eventController->GetEvent();
    if (!event || engine.eventController->IsOn()) return;
    Open(*event);
    Place::MarkAttended(*event);
    engine.lifeObjectives->CheckObjective("_mission_personality_party");
    Invite();
    Game::instance->StartRoutine(AskWhoComes());
}

void HouseParty::Join(PlayerStateManager& visitor) {
    Game& game = *Game::instance;
    game.StartRoutine(
        game.SpawnPlayer(visitor.vidstar->data, "AI_Party", -1, -1, [](const Game::Character& guest) {
            if (auto* dancer = dynamic_cast<AI_Party*>(guest->currentAI.Get())) BeginToDance(*dancer, true);
        }));
}

void HouseParty::Note() {
    if (!Game::instance->IsPartyOn()) return;
    const VidstarController& host = *Engine::Get()->vidstar;
    OnlyInSaves::Add(keptParty, {"",
                                 {std::llround(host.GetRemainingPartyTime() * timeParts),
                                  std::llround(host.GetTotalPartyTime() * timeParts)}});
    OnlyInSaves::Kept guests{"", {plan->isAsked}};
    guests.numbers.insert(guests.numbers.end(), plan->toCome.begin(), plan->toCome.end());
    OnlyInSaves::Add(keptGuests, guests);
}

void HouseParty::GoOn() {
    const auto kept = OnlyInSaves::Take(keptParty), guests = OnlyInSaves::Take(keptGuests);
    EventController& evening = *Engine::Get()->eventController;
    const auto event = evening.LeftHalfway();
    if (kept.empty() || !event) {
        // The game was left between two houses, and the party stayed behind.
        if (event && EventDAO::IsAtHome(EventDAO::GetType(*event))) evening.GiveUp(*event);
        // The party was over already, but a guest may have stayed for the star.
        if (std::ranges::any_of(Game::instance->friends, GoesHome)) Game::instance->DismissFriendsParty();
        return;
    }
    VidstarController& host = *Engine::Get()->vidstar;
    evening.Plan(*event);
    host.partyTime = float(kept.front().numbers.at(1)) / timeParts;
    host.partyRemainingTime = float(kept.front().numbers.at(0)) / timeParts;
    Open(*event);
    if (!guests.empty() && !guests.front().numbers.empty()) {
        const std::vector<std::int64_t>& numbers = guests.front().numbers;
        *plan = {{numbers.begin() + 1, numbers.end()}, numbers.front() != 0};
    } else {  // saves of version 1 know only how many, and the oldest of them not even that
        plan->toCome = ListGuests().known;
        const auto count = DAO::SavedNumber("party_guests_to_come", std::int64_t(RoomForGuests()));
        plan->toCome.resize(std::min(plan->toCome.size(), std::size_t(count)));
    }
    Game::instance->StartRoutine(LetInTheOthers());
}

void HouseParty::End() {
    if (!Game::instance->IsPartyOn()) return;
    Engine& engine = *Engine::Get();
    engine.eventController->End();  // what happens now doesn't count for the party
    engine.vidstar->EndEventRates();
    for (const Game::Character& one : Game::instance->friends) {
        AI_Base* const mind = one ? one->currentAI.Get() : nullptr;
        if (dynamic_cast<AI_Party*>(mind) || dynamic_cast<AI_IntruderPlay*>(mind)) mind->goesHome = true;
    }
    Ui::TakeBack(About("party_ends_soon"));
    if (SoundManager* sounds = SoundManager::instance())
        sounds->ChangeMusicScene(World::Get().GetSceneName());
}

bool HouseParty::GoesHome(const Game::Character& guest) {
    return guest && guest->currentAI && guest->currentAI->goesHome;
}

bool HouseParty::MeetsTheStar(const PlayerStateManager& guest) {
    const Game::Character star = PlayersBody();
    if (!star) return false;
    if (IsInteraction(star->currentAction)) return star->targetPlayer == &guest;
    const PlayerStateManager::Order next = star->NextOrder();  // the star may be between two orders
    return next && next->targetPlayer == &guest;
}

bool HouseParty::IsWithTheStar(const PlayerStateManager& guest) {
    const Game::Character star = PlayersBody();
    const auto video = star ? VideoOrder::VideoOf(*star) : nullptr;
    return MeetsTheStar(guest) ||
           (video && video->collaborator == guest.vidstar && video->status <= VideoMaker::EState::Recording);
}

void HouseParty::TellItIsOver() {
    constexpr float sameNight = .25f;  // days
    News news = About("party_over");
    news.until = Engine::Get()->current_day + sameNight;  // it may have to wait for other news
    Ui::Tell(std::move(news));
}
