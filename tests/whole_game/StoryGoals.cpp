// What the story asks for, and the people and invitations that come with it.
#include "data/tables/Event.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "simulation/engine/Engine.h"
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

std::string Visitor() {
    const VidstarController* visitor = Plot().GetWaitingVisitor();
    return visitor ? Join("Vidstar_", visitor->name()) : "";
}
Routine Talk() {
    co_await Touch::Choose(Visitor(), {"Talk"});
    co_await RealSeconds(2);
}

bool HasInvitation() {
    if (!Self::IsFree()) return false;
    const float money = Engine::Get()->money;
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

Routine MoveHouse() {
    co_await Touch::Choose("FrontDoor", {"Houses"});
    co_await RealSeconds(1.2);
    co_await Touch::Click("Move");
    co_await RealSeconds(1);
    co_await Touch::Click("Yes, do it");
    co_await RealSeconds(1);
}

Routine WritePost() {
    for (const char* button : {"BarPhone", "WallApp", "Write", "PostIt", "PutAway"}) {
        for (int tries = 0; tries < 12 && !Touch::CanClick(button); ++tries) co_await RealSeconds(.25);
        co_await RealSeconds(.3);
        co_await Touch::Click(button);
    }
}
Routine TakeSelfie() {
    for (const char* button : {"BarPhone", "SelfieApp", "Shutter", "Send", "PutAway"}) {
        for (int tries = 0; tries < 20 && !Touch::CanClick(button); ++tries) co_await RealSeconds(.25);
        co_await RealSeconds(.3);
        co_await Touch::Click(button);
    }
}

using Phone = TechnologyDAO::EMobiles;
bool CanBuy(EObjetivo goal, Phone phone) {
    return IsAsked({goal}) && float(Plot().GetPriceOfPhone(int(phone))) <= Engine::Get()->money;
}
Routine BuyPhone() {
    return Buy("Gizmo Goose", Engine::Get()->money, "Mobile");
}

}  // namespace

Habits StoryGoals() {
    using enum EObjetivo;
    return {
        {"talk to a visitor", [] { return Self::IsFree() && Touch::CanClick(Visitor()); }, Talk, 4},
        {"get a ticket", HasInvitation, GetTicket, 60},
        {"move",
         [] {
             const int house = Engine::Get()->current_house;
             return Self::IsFree() && Plot().CanAccessChangeHouse(house) && Plot().HaveMoneyToMoveFrom(house);
         },
         MoveHouse, 60},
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
