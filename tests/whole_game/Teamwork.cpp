// Teammates: hiring them, a desk for each, and their videos.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "characters/people/relations/FriendData.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/info/profile/UICourseItem.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/people/Workload.h"

using namespace platform;

namespace {

std::string NameOf(const PlayerStateManager& character) {
    return Join("Vidstar_", character.vidstar->name());
}

// ---- Hiring

// Friends can be hired, and others can become friends.
bool CouldWork(const VidstarController& person) {
    const std::string_view objection = TeamDecisions::WhyNotHire(person);
    return objection.empty() || objection == "_manage_collab_alert_only_friends";
}

std::string Candidate() {
    if (!Self::HasTime() || !Engine::Get()->collaborators->CanHireMorecollaborators()) return "";
    for (const auto& guest : Game::instance->friends)
        if (guest && guest->vidstar && !guest->isStoryNPC && CouldWork(*guest->vidstar))
            return NameOf(*guest);
    return "";
}
// Who isn't close enough yet comes closer by a talk.
Routine Hire() {
    co_await Touch::Choose(Candidate(), {"See course result", "Offer a job", "Talk *", "Hug"});
    co_await RealSeconds(1);
    if (Touch::CanClick("SeeContract")) co_await Touch::ClickInTurn({"SeeContract", "Sign"});
}

// Whoever is asked too early likes one less, so the less familiar are called first.
constexpr int comesGladly = 42;  // affinity

// The closest of those who are elsewhere. Nobody can be called while a video of one's own is being made.
const DAO::Friend_data* SomebodyToCall() {
    const Engine& game = *Engine::Get();
    if (!Self::HasTime() || !game.collaborators->CanHireMorecollaborators() || !Candidate().empty())
        return nullptr;
    const bool isBusy = game.IsPlayerVideoInProgress() || game.IsPlayerVideoPostProducing();
    const DAO::Friend_data* best = nullptr;
    for (const EFriendRelation relation : {EFriendRelation::Friend, EFriendRelation::Someone}) {
        for (const DAO::Friend_data* one : FriendData::FindFriends(relation))
            if (const auto person = VidstarDAO::GetVidstarController(one->Vidstar);
                person && CouldWork(*person) && (one->Affinity >= comesGladly || !isBusy) &&
                (!best || one->Affinity > best->Affinity))
                best = one;
        if (best) break;
    }
    return best;
}
Routine Call() {
    const DAO::Friend_data& row = *SomebodyToCall();
    const std::string name = VidstarDAO::GetVidstarController(row.Vidstar)->name();
    const bool comes = row.Affinity >= comesGladly;
    co_await Touch::ClickInTurn({"BarPhone", "FriendsApp"});
    co_await Touch::ScrollUntil([name] { return Touch::CanClick(name); });
    co_await Touch::ClickInTurn({name});
    co_await RealSeconds(.5);
    co_await Touch::Click(comes && Touch::CanClick("Invite") ? "Invite" : "Chat");
    co_await Touch::ClickInTurn({"MessageYes", "PutAway"});
}

// ---- Their videos

PlayerStateManager* Idler() {
    if (!Self::IsFree()) return nullptr;
    for (const auto& one : Game::instance->player) {
        if (!one || !one->isCollaborator || !one->vidstar || !one->GetObject().IsActive()) continue;
        const Workload work(*one);
        if (work.isPendingToPublish || Engine::Get()->courses->GetIsCoursePending(one->vidstarID) ||
            (work.isFree && !work.isVideoBusy && !work.isLeaving))
            return one.Get();
    }
    return nullptr;
}
bool AreOutfitsWanted() {
    return Engine::Get()->narrativa->IsVisualObjectiveActive(EObjetivo::ModaCasa3ConjuntosColaborador);
}
// Who is to design outfits learns it first.
Routine GiveWork() {
    std::vector<std::string> work{"Publish the video", "Look at the outfit", "See course result"};
    if (AreOutfitsWanted()) work.insert(work.end(), {"Design an outfit", "Take a course"});
    work.push_back("Make a video");
    co_await Touch::Choose(NameOf(*Idler()), work);
    co_await RealSeconds(1);
}

// It is the last of the page.
Routine ChooseCourse() {
    const std::string wanted = Courses::GetLocalizedName(int(CourseType::CrearModaSet_bas));
    co_await Touch::ScrollUntil([] { return false; });
    for (const UICourseItem* course : Touch::Shown<UICourseItem>())
        if (course->labelTitle->text.Get() == wanted) {
            co_await Touch::Click(course->buttonStartCourse->GetObject());
            break;
        }
    co_await RealSeconds(1);
    co_await Touch::Click("Close");  // it was too dear
}

// ---- Their desks

TBasicPCBuyer* EmptyDesk() {
    constexpr float price = 600;
    const Engine& game = *Engine::Get();  // the rent must be left, too
    return Self::IsFree() && game.narrativa->CanAccessNewPC() &&
                   game.money > price + game.weeklyexpenses->GetMonthlyExpenses()
               ? FindThing<TBasicPCBuyer>()
               : nullptr;
}
Routine BuyComputer() {
    co_await Touch::Choose(EmptyDesk()->GetObject().name, {"Buy a computer ($600)"});
}

}  // namespace

Habits Teamwork() {
    return {{"hire", [] { return !Candidate().empty(); }, Hire, 40},
            {"call a friend", [] { return SomebodyToCall() != nullptr; }, Call, 60},
            {"buy a computer", [] { return EmptyDesk() != nullptr; }, BuyComputer, 30},
            {"choose a course", [] { return !Touch::Shown<UICourseItem>().empty(); }, ChooseCourse, 2},
            {"give work", [] { return Idler() != nullptr; }, GiveWork, 40}};
}
