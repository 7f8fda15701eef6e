#include "simulation/stories/Events.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Random;
using EType = EventDAO::EType;

namespace {

constexpr float daysOfAYear = 365, yearlyNotice = 15, daysPlannedAhead = 20;
constexpr int daysToTheBoat = 3, datesTriedForTheBoat = 30;

template <class Test>
const DAO::Event_data* OneOf(EventDAO::Datas kinds, Test wanted) {
    std::erase_if(kinds, [&](const DAO::Event_data* kind) { return !wanted(*kind); });
    return kinds.empty() ? nullptr : kinds[Random::Shared().Index(kinds.size())];
}

// Whether the calendar may plan such an event. Launches, boat parties and weddings are planned elsewhere.
bool IsForTheCalendar(const DAO::Event_data& kind) {
    const auto type = EType(kind.Type);
    return type != EType::Presentacion && type != EType::Yate && type != EType::Boda &&
           (kind.Enum_channel_type == -1 || kind.Enum_channel_type == int(Engine::GetChannelType())) &&
           kind.Level_req <= Engine::Get()->vidstar->mainLevel;
}

bool IsUnlocked(EType type) {
    using Feature = ProgressController::ProgressElement;
    const Engine& engine = *Engine::Get();
    if (type == EType::Disco) return engine.progress->CheckProgressElement(Feature::Disco);
    if (type == EType::Cine) return engine.progress->CheckProgressElement(Feature::Cinema);
    return type != EType::Presentacion || engine.narrativa->CanAccessPresentations();
}

bool CanLeaveNow() {
    const Game::Character me = PlayersBody();
    return me && Game::instance->isHouseReady &&
           !Game::instance->IsPartyOn() &&  // a host stays with the guests
           !IsCalledToEvening(*me) && !me->IsOrderEnqueued(EOrderActions::OA_Move) &&
           !CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken) &&  // the star waits for it first
           me->currentStateEnum != EPlayerStates::PS_Bronca && me->currentStateEnum != EPlayerStates::PS_Paga;
}

void TellAbout(const DAO::Event& event, std::string_view key, News::eventcolor color) {
    News news(News::EType::AGENDA);
    news.color = color;
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"));
    news.des = LocaleManager::getLiteral(key, "name", EventDAO::GetName(event));
    Ui::Tell(std::move(news));
}

}  // namespace

// ---- The list of coming events.

void Events::Initialize() {
    SyncEvents();
    datas = EventDAO::GetAllEventDatas();
}

void Events::SyncEvents() {
    const float now = Engine::Get()->current_day;
    incomingEvents = EventDAO::GetNoAssistedIncomingEvents();
    std::erase_if(incomingEvents,
                  [now](const DAO::Event* event) { return event->Canceled && event->Day < now; });
    overdue_ = EventDAO::GetAll();
    std::erase_if(overdue_, [](const DAO::Event* event) {
        return event->Id_savegame != Engine::savegame || !EventDAO::IsTooLate(*event) || event->Assisted ||
               event->Canceled;
    });
}

void Events::AddIncomingEvent(DAO::Event* event) {
    if (!event) return;
    if (std::ranges::count(incomingEvents, event) == 0) incomingEvents.push_back(event);
    std::ranges::stable_sort(incomingEvents, {}, &DAO::Event::Day);
}

DAO::Link<DAO::Event> Events::GetEvent(std::int64_t id) const {
    const auto found =
        std::ranges::find_if(incomingEvents, [id](const DAO::Event* event) { return event->Id == id; });
    return found == incomingEvents.end() ? nullptr : *found;
}

DAO::Link<DAO::Event> Events::GetNextEvent() const {
    return incomingEvents.empty() ? nullptr : incomingEvents.front();
}

bool Events::IsToCome(const DAO::Event& event) const {
    return event.Payed == 1 && GetEvent(event.Id);
}

bool Events::IsIncoming(const DAO::Event_data& kind) const {
    return std::ranges::any_of(incomingEvents,
                               [&](const DAO::Event* event) { return event->Id_event == kind.Id; });
}

void Events::PlayerAssistedToEvent(std::int64_t id) {
    std::erase_if(incomingEvents, [id](const DAO::Event* event) { return event->Id == id; });
}

void Events::PlayerCancelledEvent(std::int64_t id) {
    if (const auto event = EventDAO::GetEvent(id)) {
        event->Payed = 0;
        event->Canceled = 1;
        event->Save();
    }
    PlayerAssistedToEvent(id);
}

// ---- Booking.

DAO::Link<DAO::Event> Events::createEventInBD(const DAO::Event_data& eventToCreate, float day,
                                              std::int64_t cost) {
    if (!IsUnlocked(EType(eventToCreate.Type))) return nullptr;
    const auto event = EventDAO::CreateEvent(eventToCreate, day, EventDAO::DrawName(eventToCreate), cost);
    AddIncomingEvent(event);
    Engine& engine = *Engine::Get();
    engine.agendaDAO->InsertNewRow(event->Day, int(engine.current_day), event->Name, AgendaDAORowType::evento,
                                   std::to_string(event->Id));
    return event;
}

void Events::CheckNewEventTypes() {
    if (Engine::Get()->narrativa->CanAccessFerias()) BookYearlyEvents();
    TopUp();
}

void Events::BookYearlyEvents() {
    const float now = Engine::Get()->current_day, dayOfYear = std::fmod(now, daysOfAYear);
    for (const DAO::Event_data* kind : datas) {
        const auto day = float(kind->Fixed_day);
        if (day >= 1 && dayOfYear > day - yearlyNotice && dayOfYear < day && IsForTheCalendar(*kind) &&
            !IsIncoming(*kind))
            createEventInBD(*kind, day + daysOfAYear * std::floor(now / daysOfAYear), -1);
    }
}

void Events::TopUp() {
    const float now = Engine::Get()->current_day;
    const float last = incomingEvents.empty() ? now : std::max(now, incomingEvents.back()->Day);
    if (last - now >= daysPlannedAhead) return;
    const DAO::Event_data* drawn = OneOf(datas, [this](const DAO::Event_data& kind) {
        return kind.Fixed_day < 0 && kind.Regenerate == 1 && EType(kind.Type) != EType::JugarCasa &&
               IsForTheCalendar(kind) && !IsIncoming(kind);
    });
    if (drawn) createEventInBD(*drawn, last + Random::Shared().Range(3.f, 6.f), -1);
}

DAO::Link<DAO::Event> Events::CreateBarcoEvent(std::int64_t vidstarId, float forceDate) {
    const DAO::Event_data* boat = OneOf(datas, [](const DAO::Event_data& kind) {
        return EType(kind.Type) == EType::Yate && kind.Regenerate == 0;
    });
    float date = forceDate;
    for (int tried = 0; date < 0 && tried < datesTriedForTheBoat; ++tried) {
        const float day = Engine::Get()->current_day + float(daysToTheBoat + tried);
        if (std::ranges::none_of(incomingEvents,
                                 [day](const DAO::Event* event) { return int(event->Day) == int(day); }))
            date = day;
    }
    const DAO::Link<DAO::Event> event = boat && date >= 0 ? createEventInBD(*boat, date, -1) : nullptr;
    if (!event) return nullptr;
    event->Friends_ids = platform::Join(vidstarId, "_x_x");
    event->Payed = 1;
    event->Save();
    return event;
}

DAO::Link<const DAO::Event_data> Events::getRandomCinemaEvent() const {
    return OneOf(datas, [](const DAO::Event_data& kind) { return EType(kind.Type) == EType::Cine; });
}

// ---- When an event begins.

void Events::Update() {
    if (!Loader::IsInHouse()) return;
    for (DAO::Event* missed : std::exchange(overdue_, {})) {
        if (missed->Payed == 1) TellAbout(*missed, "event_missed", News::eventcolor::red);
        Drop(*missed);
    }
    if (const auto left = Engine::Get()->eventController->LeftHalfway();
        left && CanLeaveNow() && !Tutorial::IsRunning())
        return letsParty(*left);
    DAO::Event* const next = GetNextEvent();
    if (!next || Engine::Get()->current_day <= next->Day || !CanLeaveNow()) return;
    if (next->Payed != 1 || next->Assisted != 0)
        Drop(*next);
    else if (!Tutorial::IsRunning())
        letsParty(*next);
}

// Marks the missed event as canceled, so that it isn't reported to the story line again.
void Events::Drop(DAO::Event& event) {
    std::erase(incomingEvents, &event);
    if (!event.Assisted) {
        event.Canceled = 1;
        event.Save();
    }
    Engine::Get()->narrativa->OnEventNotGoingEvent(event.Payed == 1);
}

void Events::letsParty(DAO::Event& eventToDo) {
    platform::LogInfo("letsParty: ", eventToDo.Name);
    if (!Loader::IsInHouse()) return;
    if (EventDAO::GetType(eventToDo) == EType::Boda && IsWeddingOff(eventToDo)) return;
    // The event waits while the star is busy, for example at work or in an exam.
    if (Engine::Get()->vidstar->LetsTimePass()) return;
    using enum EOrderActions;
    PlayersBody()->GiveWayToEvent();
    // The event needs two of the four places in the queue of orders: one to dress, and one to leave or to
    // prepare the party at home.
    PlayersBody()->MakeRoom({OA_CreateVideo, OA_GoExam, OA_WaitVideo});
    Game::instance->InitParty(eventToDo);

    const Engine& engine = *Engine::Get();
    if (!engine.eventController->HasPlans()) return;
    const float home = engine.current_day + engine.vidstar->GetTotalPartyTime();
    for (const DAO::Event* other : incomingEvents)
        if (other != &eventToDo && other->Payed == 1 && other->Day < home)
            TellAbout(*other, "event_waits", News::eventcolor::blue);
}

bool Events::IsWeddingOff(DAO::Event& wedding) {
    const std::vector<std::int64_t> guests = DAO::FriendsAt(wedding);
    const DAO::Friend_data* partner = guests.empty() ? nullptr : FriendData::GetByVidstar(guests.front());
    if (!partner || EFriendRelation(partner->Relation) == EFriendRelation::Engaged) return false;
    wedding.Delete();
    SyncEvents();
    if (EFriendRelation(partner->Relation) != EFriendRelation::Married)
        Ui::Say({.title = LocaleManager::getLiteral("planton_title"),
                 .text = LocaleManager::getLiteral("planton_des"),
                 .face = Engine::Get()->vidstar.get()});
    return true;
}
