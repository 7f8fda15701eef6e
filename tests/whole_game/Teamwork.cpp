// Teammates: hiring them, a desk for each, and their videos.
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Text.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/people/Workload.h"

using namespace platform;

namespace {

std::string NameOf(const PlayerStateManager& character) {
    return Join("Vidstar_", character.vidstar->name());
}

// ---- Hiring

std::string Candidate() {
    if (!Self::IsFree() || !Engine::Get()->collaborators->CanHireMorecollaborators()) return "";
    for (const auto& guest : Game::instance->friends)
        if (guest && guest->vidstar && !guest->isStoryNPC && Touch::CanClick(NameOf(*guest)))
            return NameOf(*guest);
    return "";
}
Routine Hire() {
    co_await Touch::Choose(Candidate(), {"Offer a job"});
    if (Touch::HasChosen()) co_await Touch::ClickInTurn({"SeeContract", "Sign"});
}

// ---- Their videos

PlayerStateManager* Idler() {
    if (!Self::IsFree()) return nullptr;
    for (const auto& one : Game::instance->player) {
        if (!one || !one->isCollaborator || !one->vidstar || !one->GetObject().IsActive()) continue;
        const Workload work(*one);
        if (work.isPendingToPublish || (work.isFree && !work.isVideoBusy && !work.isLeaving))
            return one.Get();
    }
    return nullptr;
}
Routine GiveWork() {
    co_await Touch::Choose(NameOf(*Idler()), {"Publish the video", "Make a video"});
    co_await RealSeconds(1);
}

// ---- Their desks

TBasicPCBuyer* EmptyDesk() {
    constexpr float price = 600;
    return Self::IsFree() && Engine::Get()->narrativa->CanAccessNewPC() && Self::Spare() > price
               ? FindThing<TBasicPCBuyer>()
               : nullptr;
}
Routine BuyComputer() {
    co_await Touch::Choose(EmptyDesk()->GetObject().name, {"Buy a computer"});
}

}  // namespace

Habits Teamwork() {
    return {{"hire", [] { return !Candidate().empty(); }, Hire, 90},
            {"buy a computer", [] { return EmptyDesk() != nullptr; }, BuyComputer, 30},
            {"give work", [] { return Idler() != nullptr; }, GiveWork, 40}};
}
