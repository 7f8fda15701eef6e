#include "simulation/stories/EventDAO.h"

#include <algorithm>
#include <cmath>

#include "characters/people/relations/CastigDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using EType = EventDAO::EType;

namespace {

constexpr std::int64_t weddingRow = 21;
constexpr int daysOfEngagement = 10, daysAWeddingWaits = 5;

float Now() {
    return Engine::Get()->current_day;
}

template <class Test>
EventDAO::Events SoonestFirst(Test wanted) {
    EventDAO::Events found;
    for (DAO::Event* event : DAOExcel::Event->fill())
        if (event->Id_savegame == Engine::savegame && wanted(*event)) found.push_back(event);
    std::ranges::stable_sort(found, {}, &DAO::Event::Day);
    return found;
}

template <class Test>
EventDAO::Events LatestFirst(Test wanted) {
    EventDAO::Events found = SoonestFirst(wanted);
    std::ranges::reverse(found);
    return found;
}

template <class Test>
EventDAO::Events OfType(EType type, Test when) {
    const EventDAO::Datas kinds = EventDAO::GetEventsDataByType(type);
    return LatestFirst([&](const DAO::Event& event) {
        return when(event.Day) && std::ranges::any_of(kinds, [&](const DAO::Event_data* kind) {
                   return kind->Id == event.Id_event;
               });
    });
}

EventDAO::Event First(const EventDAO::Events& events) {
    return events.empty() ? nullptr : events.front();
}

EventDAO::Events AtMost(std::size_t count, EventDAO::Events events) {
    events.resize(std::min(count, events.size()));
    return events;
}

const DAO::Event_data* FirstKind(EType type) {
    for (const DAO::Event_data* kind : DAOExcel::Event_data->fill())
        if (kind->Type == int(type)) return kind;
    return nullptr;
}

// Makes an event that is already booked, costs nothing and has no dress code.
DAO::Event* Invitation(const DAO::Event_data& kind, float day, std::string name) {
    DAO::Event* event = DAOExcel::Event->New();
    event->Id_savegame = Engine::savegame;
    event->Id_event = kind.Id;
    event->Day = EventDAO::AtItsHour(kind, day);
    event->Name = std::move(name);
    event->Friends_ids = "x_x_x";
    event->Payed = 1;
    event->Save();
    return event;
}

// Makes an event of the type's first kind, and gives it the name of that kind.
DAO::Event* Show(EType type, float day, std::int64_t companyId) {
    const DAO::Event_data* kind = FirstKind(type);
    if (!kind) return nullptr;
    DAO::Event* event = Invitation(*kind, day, LocaleManager::getLiteral(kind->Name_literal));
    event->Id_company = companyId;
    event->Save();
    return event;
}

bool SuitsChannel(EType type) {
    switch (Engine::GetChannelType()) {
        case ChannelType::Music:
            return EventDAO::IsConcert(type);
        case ChannelType::Cocina:
            return EventDAO::IsRestaurant(type);
        case ChannelType::Moda:
            return EventDAO::IsCatwalk(type);
        default:
            return false;
    }
}

}  // namespace

// ---- Finding events, and what is known about them.

EventDAO::Events EventDAO::GetAll() {
    return DAOExcel::Event->FillData();
}
EventDAO::Event EventDAO::GetEvent(std::int64_t id) {
    return DAOExcel::Event->getByid(id);
}
EventDAO::Event EventDAO::GetNext() {
    return First(
        SoonestFirst([today = int(Now())](const DAO::Event& event) { return int(event.Day) >= today; }));
}
EventDAO::Event EventDAO::GetEventByDay(int day) {
    return First(SoonestFirst([day](const DAO::Event& event) { return int(std::floor(event.Day)) == day; }));
}

// Several events can have the same `Param1`, because it is an id from different tables. Then prefer the one
// that suits the player's channel.
EventDAO::Event EventDAO::GetEventByParam1(std::int64_t param1) {
    Events found = GetAll();
    std::erase_if(found, [param1](const DAO::Event* event) {
        return event->Id_savegame != Engine::savegame || event->Param1 != param1;
    });
    if (found.size() > 1) {
        platform::LogInfo("Hay mas de un evento con param1 = ", param1);
        for (DAO::Event* event : found)
            if (SuitsChannel(GetType(*event))) return event;
    }
    return First(found);
}

EventDAO::Events EventDAO::GetNoAssistedIncomingEvents() {
    return SoonestFirst([](const DAO::Event& event) { return !event.Assisted && !IsTooLate(event); });
}
EventDAO::Events EventDAO::GetAllIncomingEvents() {
    return SoonestFirst([from = Now() - 1](const DAO::Event& event) { return event.Day > from; });
}
EventDAO::Events EventDAO::GetLastTenPastEvents() {
    return AtMost(10, LatestFirst([now = Now()](const DAO::Event& event) { return event.Day < now; }));
}
EventDAO::Events EventDAO::GetPastEventsByDataId(std::int64_t dataId, int limit) {
    const Events past = LatestFirst([dataId, now = Now()](const DAO::Event& event) {
        return event.Day < now && event.Id_event == dataId;
    });
    return limit > 1 ? AtMost(std::size_t(limit), past) : past;
}

// While Mom has the monitor, the star can't go out for up to four days. So no paid event is missed until the
// end of the day after she has brought it back.
bool EventDAO::IsTooLate(const DAO::Event& event) {
    if (event.Payed != 1) return event.Day <= Now() - 1;
    return event.Day <= Now() - Story::MAX_WAIT_TO_FINISH_EVENT && !CastigDAO::DelaysEvenings();
}

EventDAO::Datas EventDAO::GetAllEventDatas() {
    return DAOExcel::Event_data->FillData();
}
DAO::Link<const DAO::Event_data> EventDAO::GetEventData(std::int64_t id) {
    return DAOExcel::Event_data->getByid(id);
}
DAO::Link<const DAO::Event_data> EventDAO::GetInvitation(EType type) {
    for (const DAO::Event_data* kind : DAOExcel::Event_data->fill())
        if (kind->Type == int(type) && kind->Regenerate == 0) return kind;
    return nullptr;
}
EType EventDAO::GetType(const DAO::Event& event) {
    return EType(GetEventData(event.Id_event)->Type);
}
bool EventDAO::IsPlayersShow(const DAO::Event& event) {
    const EType type = GetType(event);
    return IsShow(type) && !(IsConcert(type) && event.Is_game == 0);
}
// Returns an empty text if the clock hardly moves during the event: at launches, awards and weddings, and at
// the player's own shows.
std::string EventDAO::GetDuration(const DAO::Event& event) {
    const EType type = GetType(event);
    const bool standsStill = type == EType::Presentacion || type == EType::Premio || type == EType::Boda;
    return standsStill || IsPlayersShow(event)
               ? ""
               : LocaleManager::formatTime(float(GetEventData(event.Id_event)->Time) / 24);
}
EventDAO::Datas EventDAO::GetEventsDataByType(EType type) {
    return DAOExcel::Event_data->FillData(
        [type, level = Engine::Get()->vidstar->mainLevel](const DAO::Event_data& kind) {
            return kind.Type == int(type) && kind.Level_req <= level;
        });
}

EventDAO::Events EventDAO::GetEventsByType(EType type) {
    return OfType(type, [now = Now()](float day) { return day >= now; });
}
EventDAO::Events EventDAO::GetAllEventsByType(EType type) {
    return OfType(type, [](float) { return true; });
}

EventDAO::Events EventDAO::GetPastPasarelasCreatedByMe(float fromDate) {
    const auto& balance = *DAOExcel::Game_balance_narrativa;
    const std::array shows{std::int64_t(balance.Casa1_PasarelaId->Value),
                           std::int64_t(balance.Casa5_PasarelaId->Value),
                           std::int64_t(balance.Casa6_PasarelaId->Value)};
    return LatestFirst([&](const DAO::Event& event) {
        return event.Day > fromDate && event.Assisted == 1 && event.Id_company < 1 &&
               std::ranges::count(shows, event.Id_event) > 0;
    });
}

float EventDAO::AtItsHour(const DAO::Event_data& kind, float day) {
    const float then = std::floor(day) + float(kind.Hour) / 24;
    return then > Now() ? then : then + 1;
}
float EventDAO::AtItsHour(EType type, float day) {
    return AtItsHour(*FirstKind(type), day);
}

// ---- New events.

EventDAO::Event EventDAO::CreatePresentation(std::int64_t id, float day, int whatToPresent,
                                             std::int64_t companyId) {
    DAO::Event* event = Show(EType::Presentacion, day, companyId);
    if (!event) return nullptr;
    event->Name = "_presentation_1";
    event->Param1 = id;
    event->Is_game = whatToPresent;
    event->Save();
    return event;
}

EventDAO::Event EventDAO::CreateCinema(float day) {
    const auto kind = GetInvitation(EType::Cine);
    return kind ? Invitation(*kind, day, DrawName(*kind)) : nullptr;
}

EventDAO::Event EventDAO::CreateDisco(float day) {
    const auto kind = GetInvitation(EType::Disco);
    return kind ? Invitation(*kind, day, kind->Name_literal.empty() ? "_disco_1" : DrawName(*kind)) : nullptr;
}

EventDAO::Event EventDAO::CreateConcert(EType type, float day, bool withConcertData, std::int64_t companyId) {
    DAO::Event* event = Show(type, day, companyId);
    if (!event) return nullptr;
    event->Drescode_id_style = int(ModaStyle::Rock);
    const int players = type == EType::Concierto3 ? 5 : type == EType::Concierto2 ? 3 : 1;
    if (withConcertData) event->Param1 = ConcertDAO::CreateConcertData(players, 1, 0, false);
    event->Save();
    return event;
}

EventDAO::Event EventDAO::CreateDesafioCocina(EType type, float day, std::int64_t companyId) {
    return Show(type, day, companyId);
}

EventDAO::Event EventDAO::CreateModaCatwalk(EType type, float day, std::int64_t companyId) {
    return Show(type, day, companyId);
}

EventDAO::Event EventDAO::CreateModaStudio(EType type, float day, std::int64_t companyId,
                                           std::int64_t modaEventDataId) {
    DAO::Event* event = Show(type, day, companyId);
    if (!event) return nullptr;
    event->Param1 = modaEventDataId;
    event->Save();
    return event;
}

EventDAO::Event EventDAO::AddWeddingEvent(std::int64_t vidstarId) {
    const Events booked = SoonestFirst([vidstarId, now = Now()](const DAO::Event& event) {
        return event.Id_event == weddingRow && !event.Assisted && now < event.Day + daysAWeddingWaits &&
               DAO::ComesAlong(event, vidstarId);
    });
    const auto kind = GetEventData(weddingRow);
    if (!booked.empty() || !kind) return nullptr;
    DAO::Event* event = Invitation(*kind, std::floor(Now()) + daysOfEngagement,
                                   LocaleManager::getLiteral("event_name_wedding"));
    event->Friends_ids = platform::Join(vidstarId, "_x");
    event->Drescode_id_style = int(ModaStyle::Formal);
    event->Save();
    return event;
}

EventDAO::Event EventDAO::CreateEvent(const DAO::Event_data& eventData, float day, std::string_view name,
                                      std::int64_t cost) {
    DAO::Event* event = Invitation(eventData, day, std::string(name));
    event->Cost = cost == -1 ? eventData.Cost_base : cost;
    event->Payed = 0;
    SetDrescodeValues(*event, eventData.Drescode_number, eventData.Drescode_color_quality,
                      eventData.Drescode_style > 0 ? int(ClothDAO::GetclothStyleRandom()) : 0);
    event->Save();
    return event;
}

std::string EventDAO::DrawName(const DAO::Event_data& kind) {
    const std::string key = AnyKey(kind.Name_literal + "_", 1, int(kind.Name_num_literals));
    return LocaleManager::getLiteral(LocaleManager::existsLiteral(key) ? key : kind.Name_literal);
}

// Returns the name of the game, gadget or console that a launch party presents.
static std::string WhatIsLaunched(const DAO::Event& event) {
    if (event.Is_game == 1) {
        const auto game = GamingGameLibraryDAO::GetGameForID(event.Param1);
        return game ? game->Name : "";
    }
    if (event.Is_game == 2) {
        const auto gadget = TechnologyDAO::GetTechById(event.Param1);
        return gadget ? TechnologyDAO::GetItemName(*gadget) : "";
    }
    const auto console = GamingPlatformDAO::GetPlatformById(event.Param1);
    return console ? GamingGameLibraryDAO::getConsoleFullName(console->Name) : "";
}

std::string EventDAO::GetName(const DAO::Event& event) {
    // The stored name of a launch party is the same for all of them, or only that of a phone.
    if (GetType(event) == EType::Presentacion)
        if (const std::string what = WhatIsLaunched(event); !what.empty())
            return LocaleManager::getLiteral("event_launch_of", "what", what);
    return LocaleManager::existsLiteral(event.Name) ? LocaleManager::getLiteral(event.Name) : event.Name;
}

std::shared_ptr<platform::Picture> EventDAO::GetPicture(const DAO::Event& event) {
    return platform::Picture::Load(
        platform::Join("GUI2.0/IconsEvents/icon_64_event_", EventKind::Of(GetType(event)).picture));
}

void EventDAO::SetHasPayed(std::int64_t eventId) {
    const Event event = GetEvent(eventId);
    if (!event) return;
    event->Payed = 1;
    event->Save();
}

void EventDAO::SetDrescodeValues(DAO::Event& event, std::int64_t number, std::int64_t colorQuality,
                                 std::int64_t styleId) {
    event.Drescode_number = number;
    event.Drescode_id_style = styleId;
    event.Drescode_id_color = ClothDAO::GetColorWithQuality(colorQuality)->Id;
}

bool EventDAO::AsksForColor(const DAO::Event& event) {
    return event.Drescode_number > 0 && event.Drescode_id_color > 0 &&
           event.Drescode_id_style != int(ModaStyle::Costume);  // costumes have their own colors
}
