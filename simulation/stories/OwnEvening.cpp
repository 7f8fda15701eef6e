#include "simulation/stories/OwnEvening.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "platform/core/Text.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"

int OwnEvening::FreeDay(int daysAhead) {
    int day = int(Engine::Get()->current_day) + daysAhead;
    while (EventDAO::GetEventByDay(day)) ++day;
    return day;
}

std::vector<int> OwnEvening::DaysOnOffer(std::span<const int> daysAhead) {
    const int today = int(Engine::Get()->current_day);
    std::vector<int> free;
    for (const int days : daysAhead)
        free.push_back(FreeDay(free.empty() ? days : std::max(days, free.back() + 1 - today)));
    return free;
}

std::string OwnEvening::DateOnOffer(std::string_view textKey, EventDAO::EType type, int day) {
    return LocaleManager::getLiteral(
        textKey, {{"value", platform::Join(day - int(Engine::Get()->current_day))},
                  {"time", Clock::Text(Clock::Minutes(EventDAO::AtItsHour(type, float(day))))}});
}

float OwnEvening::DaysUntilNext(std::optional<float> last, int frequency) {
    return last ? std::max(0.f, *last + float(frequency) - Engine::Get()->current_day) : 0;
}

void OwnEvening::NoteInAgenda(const DAO::Event& event, float dayOfNext, std::string_view nextIsPossible,
                              const std::string& extra) {
    const Engine& engine = *Engine::Get();
    const int today = int(engine.current_day);
    engine.agendaDAO->InsertNewRow(event.Day, today, event.Name, AgendaDAORowType::evento,
                                   platform::Join(event.Id));
    engine.agendaDAO->InsertNewRow(dayOfNext, today, LocaleManager::getLiteral(nextIsPossible),
                                   AgendaDAORowType::aviso, extra);
}

bool OwnEvening::WentWell(const DAO::Event& event) {
    constexpr int poor = 2;  // the mark D
    const EventDAO::EType type = EventDAO::GetType(event);
    if (EventDAO::IsConcert(type)) {
        const auto concert = ConcertDAO::GetConcertById(event.Param1);
        return concert && int(ConcertDAO::getConcertMark(concert)) > poor;
    }
    if (EventDAO::IsRestaurant(type)) {
        const auto night = DesafioDAO::GetDesafioData(event);
        return night && DesafioDAO::calculateDesafioMark(night->Puntuacion) > poor;
    }
    return ModaCatwalkDAO::GetScorePercentage(ModaCatwalkDAO::GetCatwalkData(event)) >
           DAO::DAOExcel::Moda_minigame_game_balance->moda_ShowMark_C->Value;
}
