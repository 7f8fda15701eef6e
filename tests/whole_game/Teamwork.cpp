// Hires teammates, gives them work, and buys computers for them.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/People.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"
#include "ui/info/profile/UICourseItem.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/people/Workload.h"

using namespace platform;

namespace {

// ---- Hiring

PlayerStateManager* Candidate() {
    if (!Self::HasTime() || !Engine::Get()->collaborators->CanHireMorecollaborators()) return nullptr;
    for (const auto& guest : Game::instance->friends)
        if (guest && guest->vidstar && !guest->isStoryNPC && People::CouldHelp(*guest->vidstar))
            return guest.Get();
    return nullptr;
}
// Offers a contract, or else talks to the candidate, because only friends can be hired.
Routine Hire() {
    const PlayerStateManager& candidate = *Candidate();
    std::vector<std::string> ways = People::Kindness(*candidate.vidstar);
    ways.insert(ways.begin(), {"See course result", "Offer a contract"});
    co_await Touch::Choose(People::NameOf(candidate), std::move(ways));
    co_await RealSeconds(1);
    if (Touch::CanClick("SeeContract")) co_await Touch::ClickInTurn({"SeeContract", "Sign"});
}

// The person to call because they could join the team: the best friend, or else the closest acquaintance.
// While the player's video is being made, this is only somebody who would accept an invitation.
const DAO::Friend_data* SomebodyToCall() {
    const Engine& game = *Engine::Get();
    if (!Self::HasTime() || !game.collaborators->CanHireMorecollaborators() || Candidate()) return nullptr;
    const bool isBusy = game.IsPlayerVideoInProgress() || game.IsPlayerVideoPostProducing();
    const DAO::Friend_data* best = nullptr;
    for (const EFriendRelation relation : {EFriendRelation::Friend, EFriendRelation::Someone}) {
        for (const DAO::Friend_data* one : FriendData::FindFriends(relation))
            if (const auto person = VidstarDAO::GetVidstarController(one->Vidstar);
                person && People::CouldHelp(*person) && (People::ComesGladly(*one) || !isBusy) &&
                (!best || one->Affinity > best->Affinity))
                best = one;
        if (best) break;
    }
    return best;
}
// A teammate whose contract ends within two days, so that it can be renewed in time.
PlayerStateManager* Leaver() {
    constexpr float soon = 2;  // days
    if (!Self::HasTime()) return nullptr;
    for (const auto& one : Game::instance->player) {
        if (!one || !one->isCollaborator || !one->GetObject().IsActive()) continue;
        const auto contract = Engine::Get()->collaborators->GetContract(one->vidstarID);
        if (contract && contract->End_date < Engine::Get()->current_day + soon) return one.Get();
    }
    return nullptr;
}
Routine RenewContract() {
    co_await Touch::Choose(People::NameOf(*Leaver()), {"See profile"});
    co_await Touch::ClickInTurn({"SeeContract", "Sign", "QuestionYes"});
}

// ---- Giving teammates work

PlayerStateManager* Idler() {
    if (!Self::IsFree()) return nullptr;
    for (const auto& one : Game::instance->player) {
        if (!one || !one->isCollaborator || !one->vidstar || !one->GetObject().IsActive()) continue;
        const Workload work(*one);
        if (work.isPendingToPublish || Engine::Get()->courses->GetIsCoursePending(one->vidstarID) ||
            (!work.whyNotWork && !work.isLeaving))
            return one.Get();
    }
    return nullptr;
}
bool AreOutfitsWanted() {
    return Engine::Get()->narrativa->IsVisualObjectiveActive(EObjetivo::ModaCasa3ConjuntosColaborador);
}
// Gives an idle teammate the first task that is possible. Outfits may need a course first.
Routine GiveWork() {
    std::vector<std::string> work{"Publish the video", "Look at the outfit", "See course result"};
    if (AreOutfitsWanted()) work.insert(work.end(), {"Design an outfit", "Take a course"});
    work.push_back("Make a video");
    co_await Touch::Choose(People::NameOf(*Idler()), work);
    co_await RealSeconds(.7);
    // Wait until the camera has reached the shelf and a screen opens: anything opened before would stop that.
    for (int tries = 0; tries < 15 && Touch::HasChosen() && !HudRules::IsSomethingOpen(); ++tries)
        co_await RealSeconds(.2);
}

// Begins the course for designing outfits, which is at the end of the page.
Routine ChooseCourse() {
    const std::string wanted = Courses::GetLocalizedName(int(CourseType::CrearModaSet_bas));
    co_await Touch::ScrollUntil([] { return false; });
    for (const UICourseItem* course : Touch::Shown<UICourseItem>())
        if (course->labelTitle->text.Get() == wanted) {
            co_await Touch::Click(course->buttonStartCourse->GetObject());
            break;
        }
    co_await RealSeconds(1);
    co_await Touch::Click("Close");  // still open if the course is too expensive
}

// ---- Buying computers for teammates

TBasicPCBuyer* EmptyDesk() {
    constexpr float price = 600;
    return Self::IsFree() && Engine::Get()->narrativa->CanAccessNewPC() && Self::Spare() > price
               ? FindThing<TBasicPCBuyer>()
               : nullptr;
}
Routine BuyComputer() {
    const Ref<TBasicPCBuyer> desk = EmptyDesk();
    co_await Touch::GoToFloorOf(&desk->GetObject());
    if (desk) co_await Touch::Choose(desk->GetObject().name, {"Buy a computer ($600)"});
}

}  // namespace

Habits Teamwork() {
    return {{"renew a contract", [] { return Leaver() != nullptr; }, RenewContract, 20},
            {"hire", [] { return Candidate(); }, Hire, 40},
            {"call a friend", [] { return SomebodyToCall() != nullptr; },
             [] { return People::Call(SomebodyToCall()); }, 60},
            {"buy a computer", [] { return EmptyDesk() != nullptr; }, BuyComputer, 30},
            {"choose a course", [] { return !Touch::Shown<UICourseItem>().empty(); }, ChooseCourse, 2},
            {"give work", [] { return Idler() != nullptr; }, GiveWork, 15}};
}
