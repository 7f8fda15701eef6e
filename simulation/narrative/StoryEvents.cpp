// The events that a story line puts into the calendar.
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "data/tables/Moda_event_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Text.h"
#include "platform/sound/Instruments.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using Event = DAO::Link<DAO::Event>;

namespace {

constexpr int aGadget = 2;  // `Is_game` of a presentation that shows a phone

std::string Companions(std::int64_t friendId) {
    return friendId ? platform::Join(friendId, "_X_X") : "X_X_X";
}

float DayOfShow(std::int64_t dateDelay) {
    return Narrativa::AfterFirstExam(Engine::Get()->current_day + float(dateDelay));
}

// Puts the event into the calendar, and marks it as not paid yet.
Event Announce(Event event, std::int64_t friendId, std::int64_t cost) {
    const Engine& engine = *Engine::Get();
    event->Friends_ids = Companions(friendId);
    event->Cost = cost;
    event->Payed = 0;
    event->Save();
    engine.events->SyncEvents();
    engine.agendaDAO->InsertNewRow(event->Day, int(engine.current_day), EventDAO::GetName(*event),
                                   AgendaDAORowType::evento, platform::Join(event->Id));
    return event;
}

}  // namespace

float Narrativa::AfterFirstExam(float day) {
    constexpr float around = 4;
    if (!ExamDAO::nextExam || ExamDAO::GetLastExamWithMark()) return day;
    const float exam = std::floor(ExamDAO::nextExam->Day);
    return std::abs(day - exam) <= around ? exam + around + 1 : day;
}

Event Narrativa::CreateEvent(std::int64_t eventDataID, std::int64_t cost, float date,
                             std::string_view friendsRow) {
    Events& calendar = *Engine::Get()->events;
    const DAO::Event_data& kind = *EventDAO::GetEventData(eventDataID);
    const Event event = calendar.createEventInBD(kind, date, cost);
    event->Friends_ids = friendsRow;
    event->Name = kind.Name_literal;
    calendar.SyncEvents();
    return event;
}

Event Narrativa::CreatePresentationMobile(int mobile, std::int64_t friendId, std::int64_t cost,
                                          float dateDelay) {
    const DAO::Technology_item& phone = *TechnologyDAO::GetMobile(TechnologyDAO::EMobiles(mobile));
    const Event event = EventDAO::CreatePresentation(phone.Id, GetCurrentDay() + dateDelay, aGadget, 0);
    event->Name = TechnologyDAO::GetItemName(phone);
    return Announce(event, friendId, cost);
}

Event Narrativa::CreateConcierto(EType type, std::int64_t minPlayers, std::int64_t instrumentID,
                                 std::int64_t songID, std::int64_t friendId, std::int64_t cost,
                                 std::int64_t dateDelay, std::int64_t scoreToBeat) {
    const Event event = EventDAO::CreateConcert(type, DayOfShow(dateDelay), true, 0);
    event->Is_game = 1;
    DAO::Concert_data& concert = *ConcertDAO::GetConcertData(*event);
    concert.Recorded = 0;
    concert.Score_to_beat = scoreToBeat;
    ConcertDAO::Instruments instruments;
    if (const auto instrument = instrumentID >= 1 ? InstrumentDAO::GetInstrument(instrumentID) : nullptr) {
        instruments.push_back(instrument);
        concert.Min_players = minPlayers;
    }
    ConcertDAO::UpdateConcertData(concert, ConcertDAO::Players(), instruments,
                                  songID >= 1 ? MusicLibraryDAO::GetSongForID(songID) : nullptr);
    return Announce(event, friendId, cost);
}

Event Narrativa::CreateDesafioCocina(EType type, bool withFriend, const std::vector<std::int64_t>& dishes,
                                     std::int64_t cost, std::int64_t dateDelay, bool hasScoreToBeat) {
    const Event event = EventDAO::CreateDesafioCocina(type, DayOfShow(dateDelay), 0);
    event->Is_game = 1;
    event->Param1 = DesafioDAO::CreateDesafioData(0, false);
    DesafioDAO::Ids cooks{Engine::Get()->vidstar->GetID()};
    if (withFriend) cooks.push_back(GetVidstarController()->GetID());
    DesafioDAO::UpdateDesafioData(*DesafioDAO::GetDesafioData(*event), cooks, dishes, false, hasScoreToBeat);
    return Announce(event, 0, cost);
}

Event Narrativa::CreatePasarelaModa(EType type, std::int64_t showModaId, std::int64_t brandId,
                                    std::int64_t cost, std::int64_t dateDelay, std::int64_t scoreToBeat) {
    const Event event = EventDAO::CreateModaCatwalk(type, DayOfShow(dateDelay), 0);
    const DAO::Moda_minigame_shows& show = *DAOExcel::Moda_minigame_shows->getByid(showModaId);
    event->Is_game = 1;
    event->Param1 =
        ModaCatwalkDAO::CreateCatwalkData(*event, show.Show, brandId, true, int(show.Models), false,
                                          ModaCatwalkDAO::Parse(show.Difficulty), scoreToBeat);
    Announce(event, 0, cost)->Payed = type != EType::Pasarela1;
    return event;
}

Event Narrativa::CreateModaStudio(std::int64_t modaDataId, std::int64_t brandId, std::int64_t dateDelay) {
    const Event event = EventDAO::CreateModaStudio(EType::ModaStudio, GetCurrentDay() + float(dateDelay),
                                                   brandId, modaDataId);
    const DAO::Moda_event_data& visit = *DAOExcel::Moda_event_data->getByid(modaDataId);
    event->Is_game = 1;
    event->Name = LocaleManager::getLiteral(visit.Key, "brand_name", CompanyDAO::GetCompanyName(brandId));
    event->Id_company = brandId;
    EventDAO::SetDrescodeValues(*event, visit.Dresscode_quantity, visit.Dresscode_color_quality,
                                visit.Dresscode_style);
    return Announce(event, 0, 0);
}

// ---- Finding the events of the story

Event Narrativa::GetPresentationEvent(int mobile) const {
    const auto phone = TechnologyDAO::GetMobile(TechnologyDAO::EMobiles(mobile));
    for (DAO::Event* event : EventDAO::GetAllEventsByType(EType::Presentacion))
        if (phone && event->Is_game == aGadget && event->Param1 == phone->Id) return event;
    return nullptr;
}

EventDAO::Events Narrativa::GetPastEvents(std::int64_t dataid) const {
    return EventDAO::GetPastEventsByDataId(dataid, -1);
}
