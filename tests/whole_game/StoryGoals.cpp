// Does what the story asks for, talks to its visitors, and goes to events.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Social_network.h"
#include "data/tables/Socialmedia_publish_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Shopping.h"
#include "tests/whole_game/Touch.h"
#include "tests/whole_game/WayOfLife.h"
#include "ui/hud/HudRules.h"
#include "ui/info/people/UIEventBox.h"
#include "ui/phone/PhoneComposer.h"

using namespace platform;

namespace {

Narrativa& Plot() {
    return *Engine::Get()->narrativa;
}
bool IsAsked(std::initializer_list<EObjetivo> goals) {
    return Self::IsFree() &&
           std::ranges::any_of(goals, [](EObjetivo goal) { return Plot().IsVisualObjectiveActive(goal); });
}

// A visitor who wants to talk, because of the story or with a request; empty if there is none.
std::string Visitor() {
    const VidstarController* visitor = Plot().GetWaitingVisitor();
    for (const auto& guest : Game::instance->friends) {
        const AI_Talk* talk = guest ? guest->GetObject().GetComponent<AI_Talk>() : nullptr;
        if (!visitor && talk && !talk->once) visitor = guest->vidstar.Get();
    }
    return visitor ? Join("Vidstar_", visitor->name()) : "";
}
bool HasVisitor() {
    return Self::IsFree() && !Visitor().empty() && Touch::CanClick(Visitor());
}
Routine Talk() {
    co_await Touch::Choose(Visitor(), {"Talk"});
    co_await RealSeconds(2);
}

// The event to buy a ticket for. One that the story needs may cost all the money. Others must be
// cheap, and count only when fans want to see the star outside, or the player likes parties.
DAO::Event* Invitation() {
    using enum EObjetivo;
    using Type = EventDAO::EType;
    if (!Self::IsFree()) return nullptr;
    const bool isAwaited =
        IsAsked({Casa1Congreso, Casa1Concierto, Casa1Restaurante, ModaCasa1RegistroPasarela,
                 Casa2_AsistirPresentacion, Casa4_AsistirPresentacion, Casa5_Festival, Casa5_Restaurante,
                 Casa6RestauranteEspacial, Casa5_Pasarela, ModaCasa6PasarelaFinal});
    for (DAO::Event* event : EventDAO::GetAllIncomingEvents()) {
        if (event->Payed || event->Canceled) continue;
        const Type type = EventDAO::GetType(*event);
        const bool isForStory = isAwaited && (type == Type::Feria1 || type == Type::Presentacion ||
                                              (type >= Type::Concierto1 && type <= Type::Pasarela3));
        if (!isForStory && !WayOfLife::Own().partiesOften && ChannelDAO::getChannel()->ExposureDesire > 85)
            continue;
        const float budget = isForStory         ? Engine::Get()->Money()
                             : Self::IsSaving() ? Self::Spare() * .02f
                                                : Self::Spare() * .15f;
        if (float(event->Cost) <= budget) return event;
    }
    return nullptr;
}
Routine GetTicket() {
    const DAO::Event& event = *Invitation();
    const auto type = EventDAO::GetType(event);
    if (EventDAO::IsShow(type)) {
        co_await Touch::ClickInTurn(
            {"BarPhone", "AgendaApp", EventDAO::GetName(event), "GetTicket", "PutAway"});
        co_return;
    }
    co_await Touch::Choose("FrontDoor", {"See events"});
    co_await RealSeconds(1.5);
    for (const UIEventBox* box : Touch::Usable<UIEventBox>())
        if (box->eventReference == &event) co_await Touch::Click(box->payButton->GetObject());
    co_await Touch::ClickInTurn({"Close"});
}

// Says if the player can move. The first bill of the new house comes later: no need to save money for it now.
bool CanMove() {
    const int house = Engine::Get()->current_house;
    return Self::IsFree() && Plot().CanAccessChangeHouse(house) && Plot().HaveMoneyToMoveFrom(house);
}
Routine MoveHouse() {
    co_await Touch::Choose("FrontDoor", {"Houses"});
    co_await RealSeconds(1.2);
    co_await Touch::Click("Move");
    co_await RealSeconds(1);
    co_await Touch::Click("Yes, do it");
    co_await RealSeconds(1);
}

// Says if the same text was posted within a day, because nobody likes to read it again so soon.
bool IsOnWall(const std::string& text) {
    return std::ranges::any_of(DAO::DAOExcel::Social_network->fill(), [&](const DAO::Social_network* post) {
        return post->Message == text && post->Date > Engine::Get()->current_day - 1.1f;
    });
}
// The post with the best effect, which the phone shows by a face.
std::string BestPost() {
    const DAO::Socialmedia_publish_data* best = nullptr;
    for (const DAO::Socialmedia_publish_data* one : PhoneComposer::FillPublishList())
        if (!one->Special && !IsOnWall(LocaleManager::getLiteral(one->Keys)) &&
            (!best || one->Motivation > best->Motivation))
            best = one;
    return best ? LocaleManager::getLiteral(best->Keys) : "";
}
Routine WritePost() {
    co_await Touch::ClickInTurn({"BarPhone", "WallApp", "Write"});
    const std::string wanted = BestPost();
    const auto isShown = [&wanted] {
        const std::vector<PhoneComposer*> open = Touch::Shown<PhoneComposer>();
        return open.empty() || open.front()->publishText->text.Get() == wanted;
    };
    for (int ideas = 0; ideas < 60 && !isShown(); ++ideas) {
        co_await Touch::Click("AnotherIdea");
        co_await RealSeconds(.1);
    }
    co_await Touch::ClickInTurn({"PostIt", "PutAway"});
    for (int seconds = 0; seconds < 15 && HudRules::Player()->IsOrderEnqueued(EOrderActions::OA_Tweeting);
         ++seconds)
        co_await RealSeconds(1);
}
Routine TakeSelfie() {
    co_await Touch::ClickInTurn({"BarPhone", "SelfieApp", "Shutter", "Send", "PutAway"});
}

using Phone = TechnologyDAO::EMobiles;
bool CanBuy(EObjetivo goal, Phone phone) {
    return IsAsked({goal}) && float(Plot().GetPriceOfPhone(int(phone))) <= Self::Spare();
}
bool Has(Phone phone) {
    return TechnologyDAO::IsMobileOwned(phone);
}
bool MissesWords(float enough) {  // the fans want more posts or videos
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    return Has(Phone::Blackberry) && std::min(channel.PublicationDesire, channel.ContentDesire) < enough;
}
bool DoFansMissPosts() {
    return Self::IsFree() && ChannelDAO::getChannel()->PublicationDesire < 60;
}
Routine BuyPhone() {
    return Buy("Gizmo Goose", Self::Spare(), {"Mobile"});
}

float PriceOfDesk() {
    return float(ModaShopDAO::GetProductPrice(*ModaShopDAO::GetProductByName("desk_slot_1"), true));
}

}  // namespace

Habits StoryGoals() {
    using enum EObjetivo;
    return {
        {"talk to a visitor", HasVisitor, Talk, 4},
        {"get a ticket", [] { return Invitation() != nullptr; }, GetTicket, 60},
        {"move", CanMove, MoveHouse, 60},
        {"buy a phone",
         [] {
             return CanBuy(Casa2_ComprarMovil, Phone::Blackberry) ||
                    CanBuy(Casa4_ComprarMovil, Phone::Iphone);
         },
         BuyPhone, 60},
        {"buy a guitar", [] { return IsAsked({Casa1Guitarra}); },
         [] { return Buy("Twang Town", Self::Spare(), {"Guitars"}); }, 90},
        {"buy a tool", [] { return IsAsked({Casa1Utensilio}); }, [] { return Buy("Clang!", Self::Spare()); },
         90},
        {"buy a desk", [] { return IsAsked({ModaCasa2MejorarMesa}) && Self::Spare() >= PriceOfDesk(); },
         [] { return Buy("Bobbin House", Self::Spare(), {"Desks"}); }, 90},
        {"take a selfie",
         [] { return IsAsked({Casa4_PublicacionesMobil}) || (DoFansMissPosts() && Has(Phone::Iphone)); },
         TakeSelfie, 30},
        {"answer comments", [] { return Self::HasTime() && MissesWords(75) && Touch::CanClick("VideoBox"); },
         [] { return Touch::Choose("VideoBox", {"Answer comments"}); }, 45},
        {"write a post",
         [] { return IsAsked({Casa2_PublicacionesMobil}) || (DoFansMissPosts() && Has(Phone::Blackberry)); },
         WritePost, 30},
    };
}
