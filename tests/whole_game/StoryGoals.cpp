// What the story asks for, and the people and invitations that come with it.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Shopping.h"
#include "tests/whole_game/Touch.h"

using namespace platform;

namespace {

Narrativa& Plot() {
    return *Engine::Get()->narrativa;
}
bool IsAsked(std::initializer_list<EObjetivo> goals) {
    return Self::IsFree() &&
           std::ranges::any_of(goals, [](EObjetivo goal) { return Plot().IsVisualObjectiveActive(goal); });
}

// Somebody who came for the story, or with a request.
std::string Visitor() {
    const VidstarController* visitor = Plot().GetWaitingVisitor();
    for (const auto& guest : Game::instance->friends)
        if (!visitor && guest && guest->isStoryNPC && guest->npcStory) visitor = guest->vidstar.Get();
    return visitor ? Join("Vidstar_", visitor->name()) : "";
}
bool HasVisitor() {
    return Self::IsFree() && !Visitor().empty() && Touch::CanClick(Visitor());
}
Routine Talk() {
    co_await Touch::Choose(Visitor(), {"Talk"});
    co_await RealSeconds(2);
}

bool HasInvitation() {
    if (!Self::IsFree()) return false;
    const float money = Self::Spare();
    return std::ranges::any_of(EventDAO::GetAllIncomingEvents(), [=](const DAO::Event* event) {
        return !event->Payed && !event->Canceled &&
               float(event->Cost) <= money * (Self::IsSaving() ? .1f : .5f);
    });
}
Routine GetTicket() {
    co_await Touch::Choose("FrontDoor", {"See events"});
    co_await RealSeconds(1.5);
    co_await Touch::Click("Pay");
    co_await RealSeconds(.5);
    co_await Touch::Click("Close");
}

// The new house wants its rent at the end of the month, too.
bool CanMove() {
    const int house = Engine::Get()->current_house;
    if (!Self::IsFree() || !Plot().CanAccessChangeHouse(house) || !Plot().HaveMoneyToMoveFrom(house))
        return false;
    const auto next = std::size_t(house + 1);
    return Engine::Get()->money >=
           float(HouseData::moneyReq.at(next)) + float(HouseData::alquiler.at(next)) * Self::ShareOfMonth();
}
Routine MoveHouse() {
    co_await Touch::Choose("FrontDoor", {"Houses"});
    co_await RealSeconds(1.2);
    co_await Touch::Click("Move");
    co_await RealSeconds(1);
    co_await Touch::Click("Yes, do it");
    co_await RealSeconds(1);
}

Routine WritePost() {
    co_await Touch::ClickInTurn({"BarPhone", "WallApp", "Write", "PostIt", "PutAway"});
}
Routine TakeSelfie() {
    co_await Touch::ClickInTurn({"BarPhone", "SelfieApp", "Shutter", "Send", "PutAway"});
}

using Phone = TechnologyDAO::EMobiles;
bool CanBuy(EObjetivo goal, Phone phone) {
    return IsAsked({goal}) && float(Plot().GetPriceOfPhone(int(phone))) <= Self::Spare();
}
Routine BuyPhone() {
    return Buy("Gizmo Goose", Self::Spare(), "Mobile");
}

}  // namespace

Habits StoryGoals() {
    using enum EObjetivo;
    return {
        {"talk to a visitor", HasVisitor, Talk, 4},
        {"get a ticket", HasInvitation, GetTicket, 60},
        {"move", CanMove, MoveHouse, 60},
        {"buy a phone",
         [] {
             return CanBuy(Casa2_ComprarMovil, Phone::Blackberry) ||
                    CanBuy(Casa4_ComprarMovil, Phone::Iphone);
         },
         BuyPhone, 60},
        {"write a post", [] { return IsAsked({Casa2_PublicacionesMobil}); }, WritePost, 30},
        {"take a selfie", [] { return IsAsked({Casa4_PublicacionesMobil}); }, TakeSelfie, 30},
    };
}
