#include "world/places/Cinema.h"

#include <algorithm>
#include <utility>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/outside/TMovieSeat.h"
#include "world/places/Seating.h"

using namespace platform;

static constexpr float patience = 15;  // seconds that the film waits for friends who don't reach their seats

// Under this name, the save holds the id of the cinema evening that the player entered last.
static constexpr std::string_view enteredKey = "cinema_entered";

static bool IsSeated(const Character& character) {
    return character->currentStateEnum == EPlayerStates::PS_Butaca;
}

std::optional<float> Cinema::SecondsPerDay() const {
    return float(DAO::DAOExcel::Game_balance->time_seconds_per_day_cine_actes->Value);
}

bool Cinema::WasLeft(const DAO::Event& evening) {
    return DAO::SavedNumber(enteredKey) == evening.Id;
}

// ---- Before the player comes in

Routine Cinema::cSetup() {
    co_await PlaceEvent::cSetup();
    DAO::SaveNumber(enteredKey, evento->Id);
}

Routine Cinema::cFillHall(int fewest, int most) {
    Game& game = *Game::instance;
    for (const Ref<TObject>& thing : game.tObjects)
        if (auto* seat = dynamic_cast<TMovieSeat*>(thing.Get())) allSeats.push_back(seat);
    availableSeats = allSeats;

    for (DAO::Vidstar* one : FriendsAlong()) {
        co_await cSpawn(one);
        realFriends.push_back(newcomer);
        newcomer->SetColliders(false);
        newcomer->chrMoveto->agent->avoidsOthers = false;
        GameHelper::PutAt(*newcomer, *game.actionPositions->trDoorEntrance);
        co_await NextFrame();
        newcomer->GetObject().SetActive(false);
    }
    for (int left = Random::Shared().Range(fewest, most + 1); left > 0 && FirstFreeSeat(); --left)
        if (const Guest guest = NextGuest()) co_await cSeatGuest(guest, "AI_Dummy");
    co_await NextFrame();
}

Routine Cinema::cSeatGuest(DAO::Vidstar* who, std::string behaviour) {
    const Seat seat = FirstFreeSeat();
    if (!seat) co_return;
    co_await cSpawn(who, behaviour);
    co_await NextFrame();
    newcomer->SetColliders(false);
    Seating::PutOn(*newcomer, *seat);
    Give(seat, newcomer);
}

// Time stands still until the film begins, so that looking for a seat costs nothing of the evening.
void Cinema::OpenDoors() {
    Engine::Get()->isTimePaused = true;
    OfferSeats(true);
    StartRoutine(cCheckBegin());
    CallLater(2, [this] { PopupupDelayed(); });
}

void Cinema::PopupupDelayed() {
    VidstarController* const me = Engine::Get()->vidstar.get();
    const std::string who = realFriends.empty() ? "self" : "start";
    const std::string howFull = people.size() < 10 ? "low" : people.size() < 21 ? "med" : "high";
    Ui::Say(
        {.title = LocaleManager::getLiteral("_cine_comment_title"),
         .text = LocaleManager::getLiteral("_cine_comment_" + who + "_people_" + howFull, "name", me->name()),
         .face = realFriends.empty() ? me : realFriends.front()->vidstar.Get()});
}

// ---- Seats

bool Cinema::IsFree(const Seat& seat) const {
    return seat && !seat->isBeingUsed && std::ranges::count(availableSeats, seat) > 0;
}

Cinema::Seat Cinema::FirstFreeSeat() const {
    const auto found =
        std::ranges::find_if(availableSeats, [](const Seat& seat) { return !seat->isBeingUsed; });
    return found == availableSeats.end() ? nullptr : *found;
}

void Cinema::Give(const Seat& seat, const Character& character) {
    std::erase(availableSeats, seat);
    seat->associatedPlayer = character;
}

void Cinema::OfferSeats(bool offered) {
    for (const Seat& seat : allSeats) {
        seat->canDoClick = offered && IsFree(seat);
        seat->GetObject().NeedComponent<Collider>().SetEnabled(seat->canDoClick);
    }
}

Cinema::Seat Cinema::GetAvailableAdjacentSeat(Seat startingSeat) {
    if (std::ranges::count(visitedSeats, startingSeat) > 0) return nullptr;
    visitedSeats.push_back(startingSeat);
    if (IsFree(startingSeat)) return startingSeat;
    for (const Seat& next : startingSeat->adjacentSeats)
        if (IsFree(next)) return next;
    for (const Seat& next : startingSeat->adjacentSeats) {
        if (!next)
            LogError("TMovieSeat NULL on GetAvailableAdjacentSeat");
        else if (const Seat found = GetAvailableAdjacentSeat(next))
            return found;
    }
    return nullptr;
}

void Cinema::GoToEmptySeat(Character character) {
    character->GetObject().SetActive(true);
    visitedSeats.clear();
    if (!playersSeat_) return LogError("TMovieSeat NULL on GoToEmptySeat");
    Seat seat = GetAvailableAdjacentSeat(playersSeat_);
    if (!seat) {
        seat = FirstFreeSeat();
        playerAlone = character;
    }
    if (!seat) return;
    Seating::SendTo(*character, *seat);
    Give(seat, character);
}

// ---- The film

Routine Cinema::cCheckBegin() {
    co_await Until([] { return Game::instance && !Game::instance->loading && PlayersBody(); });
    const Character me = PlayersBody();
    for (bool hasChosen = false; !playersSeat_;) {
        co_await NextFrame();
        // Offer the seats only while the player isn't on the way to one.
        const bool isOnTheWay = me->currentAction == EPlayerActions::PA_Butaca;
        if (std::exchange(hasChosen, isOnTheWay) != isOnTheWay) OfferSeats(!isOnTheWay);
        if (IsSeated(me)) playersSeat_ = dynamic_cast<TMovieSeat*>(me->currentObject.Get());
    }
    Give(playersSeat_, me);
    co_await cWaitForFriends();

    for (const Character& one : Game::instance->friends) one->SetColliders(false);
    for (const Seat& next : playersSeat_->adjacentSeats)
        if (next->associatedPlayer) next->associatedPlayer->SetColliders(true);
    if (playerAlone) {
        const std::string howFull = people.size() < 10 ? "empty" : people.size() < 30 ? "med" : "full";
        Ui::Say({.title = LocaleManager::getLiteral("_cine_alone_title"),
                 .text = LocaleManager::getLiteral("_cine_alone_" + howFull),
                 .face = playerAlone->vidstar.Get()});
    }
    BeginShow();
    co_await cKeepSeated();
}

Routine Cinema::cWaitForFriends() {
    for (const Character& one : realFriends) {
        GoToEmptySeat(one);
        co_await Seconds(1.5);
    }
    for (float waited = 0; waited < patience && !std::ranges::all_of(realFriends, IsSeated);
         waited += Time::Delta())
        co_await NextFrame();
    co_await Seconds(realFriends.empty() ? 2 : 1);
}

// Sends idle people back to their seats, for example after a chat.
Routine Cinema::cKeepSeated() {
    for (;;) {
        co_await Seconds(1);
        for (const Seat& seat : allSeats)
            if (const Character& one = seat->associatedPlayer;
                one && one->currentAction == EPlayerActions::PA_None && !one->HasOrders() &&
                one->currentStateEnum == EPlayerStates::PS_Idle)
                Seating::SendTo(*one, *seat);
    }
}

void Cinema::BeginShow() {
    SetHallLights(false);
    Engine::Get()->isTimePaused = false;
    Engine::Get()->vidstar->JumpState(VidstarAction::EventParty);
    SoundManager::setCurrentMusic("cinema");
}

Routine Cinema::cEnd() {
    SetHallLights(true);
    StopAllRoutines();
    SoundManager::setCurrentMusic("");
    Engine::Get()->vidstar->setAction(VidstarAction::Idle);
    CountAsDone();
    co_await Seconds(2);
    co_await NextFrame();
    co_await PlaceEvent::cEnd();
}
