#include "characters/people/visitors/GuestsInHouse.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Whereabouts.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/behaviours/AI_WaitAndGo.h"
#include "characters/people/guests/AI_Party.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "characters/people/visitors/AI_Mom.h"
#include "characters/people/visitors/AI_MomInHouse.h"
#include "data/DAOExcel.h"
#include "data/tables/Story.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "services/saving/OnlyInSaves.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/UnexpectedIntruders.h"

using enum EPlayerStates;

namespace {

constexpr std::string_view keptGuest = "guest";
constexpr float timeParts = 10'000;  // parts of a game day or an hour, to save times as whole numbers
namespace At {
enum { Vidstar, Time, Detail, Stage, Count };  // the guest's place follows
}
namespace Stage {
enum { Arrives, Stays, GoesHome };  // the party is over, but the star hasn't finished with this guest
}

struct Visit {
    float time = 0;
    std::int64_t detail = 0;
};

// True if the visitor has asked for a video, and the player has neither accepted nor refused it yet.
bool IsOfferOpen(std::int64_t bringer) {
    return !DAO::DAOExcel::Story
                ->FillData([bringer](const DAO::Story& row) {
                    return row.Id_vidstar == bringer && row.Asked && !row.Started && !row.Complete &&
                           StoryDAO::AsksForVideo(row);
                })
                .empty();
}

// Returns what a save has to keep of this visit. Empty if there is nothing to keep.
std::optional<Visit> Remember(const AI_Base* mind) {
    if (!mind || mind->exitNow || (mind->goesHome && !HouseParty::IsWithTheStar(*mind->manager))) return {};
    if (const auto* const stay = dynamic_cast<const AI_HouseGuest*>(mind))
        return Visit{stay->timeInHouse, stay->onceSalutation};
    if (const auto* const talk = dynamic_cast<const AI_Talk*>(mind);
        talk && (!talk->end || IsOfferOpen(talk->manager->vidstarID))) {
        // A visitor who has given up doesn't ask again. The offer is still theirs then, because the player
        // has never answered.
        const bool givesUp = talk->end && talk->manager->npcStory;
        return Visit{talk->isNarrativa || talk->end ? 0 : talk->timePassedUntilTalked,
                     talk->asksAgain || (talk->once && !givesUp)};
    }
    if (const auto* const mom = dynamic_cast<const AI_Mom*>(mind))
        if (const auto toDo = mom->LeftToDo()) return Visit{AI_Mom::numHoursStudy, std::int64_t(*toDo)};
    if (const auto* const party = dynamic_cast<const AI_Party*>(mind)) return Visit{0, party->onlyDance};
    if (const auto* const wait = dynamic_cast<const AI_WaitAndGo*>(mind); wait && !wait->end)
        return Visit{wait->timePassed};
    if (dynamic_cast<const AI_MomInHouse*>(mind)) return Visit{};
    return {};
}

void GoOn(AI_Base* mind, const Visit& visit) {
    if (auto* const stay = dynamic_cast<AI_HouseGuest*>(mind)) {
        stay->timeInHouse = visit.time;
        stay->onceSalutation = visit.detail == 1;
        if (stay->onceSalutation) stay->timeAction = 0;  // the guest finds something to do at once
    } else if (auto* const talk = dynamic_cast<AI_Talk*>(mind)) {
        talk->timePassedUntilTalked = visit.time;
        talk->asksAgain = visit.detail == 1;
    } else if (auto* const wait = dynamic_cast<AI_WaitAndGo*>(mind)) {
        wait->timePassed = visit.time;
    } else if (auto* const party = dynamic_cast<AI_Party*>(mind)) {
        party->onlyDance = visit.detail == 1;
        party->onlyDrink = !party->onlyDance;
        if (party->onlyDrink) party->manager->GiveDrink();
    }
}

void Note(const PlayerStateManager& guest) {
    const AI_Base* const mind = guest.currentAI.Get();
    const std::optional<Visit> visit = Remember(mind);
    if (!visit || guest.currentStateEnum == PS_ExitHouse) return;
    std::vector<std::int64_t> numbers(At::Count);
    numbers[At::Vidstar] = guest.vidstarID;
    numbers[At::Time] = std::llround(visit->time * timeParts);
    numbers[At::Detail] = visit->detail;
    numbers[At::Stage] = mind->goesHome                            ? Stage::GoesHome
                         : guest.currentStateEnum == PS_EnterHouse ? Stage::Arrives
                                                                   : Stage::Stays;
    std::ranges::copy(Whereabouts::Of(guest), std::back_inserter(numbers));
    OnlyInSaves::Add(keptGuest, {std::string(platform::ComponentType::NameOf(*mind)), numbers});
}

void PutBack(PlayerStateManager& guest, std::span<const std::int64_t> numbers) {
    GoOn(guest.currentAI.Get(), {float(numbers[At::Time]) / timeParts, numbers[At::Detail]});
    if (numbers[At::Stage] == Stage::Arrives) return;  // through the door
    guest.currentAI->goesHome = numbers[At::Stage] == Stage::GoesHome;
    guest.ChangeState(PS_Idle);
    Whereabouts::PutBack(guest, numbers.subspan(At::Count));
}

}  // namespace

void GuestsInHouse::Note() {
    for (const Game::Character& guest : Game::instance->friends)
        if (guest) ::Note(*guest);
    if (const Game::Character mom = Game::instance->momReference) ::Note(*mom);
}

void GuestsInHouse::ComeBack() {
    Game& game = *Game::instance;
    for (const auto& [behaviour, numbers] : OnlyInSaves::Take(keptGuest)) {
        if (numbers.size() < At::Count) continue;
        // Without a party, its guests are gone now, because nothing would send them home.
        if (behaviour == "AI_Party" && numbers[At::Stage] != Stage::GoesHome &&
            !game.engine->eventController->LeftHalfway())
            continue;
        const bool isMom = behaviour.starts_with("AI_Mom");
        DAO::Vidstar* const vidstar = isMom ? nullptr : VidstarDAO::GetVidstar(numbers[At::Vidstar]);
        if (!isMom && (!vidstar || game.GetPlayerInSceneWithId(vidstar->Id))) continue;
        if (behaviour == "AI_Mom") {
            AI_Mom::numHoursStudy = float(numbers[At::Time]) / timeParts;
            game.engine->unexpectedIntruders->ExpectMom(AI_Mom::WhatToDo(numbers[At::Detail]));
        }
        game.StartRoutine(game.SpawnPlayer(
            vidstar, behaviour, 0, 0, [numbers](const Game::Character& guest) { PutBack(*guest, numbers); }));
    }
}
