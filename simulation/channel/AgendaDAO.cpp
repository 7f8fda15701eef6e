#include "simulation/channel/AgendaDAO.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Event.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaReminder.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"

using DAO::DAOExcel;

static int SoonerFirst(const DAO::Agenda& a, const DAO::Agenda& b) {
    return a.Day < b.Day ? -1 : a.Day > b.Day;
}

AgendaDAO::AgendaDAO(Engine& engine) : engineRef(engine) {}

void AgendaDAO::Init() {
    if (engineRef.current_house > 0)  // school ends with the first house, so delete its exams
        DAOExcel::Agenda->DeleteData([](const DAO::Agenda& row) {
            return row.Id_savegame == Engine::savegame && row.Type == int(AgendaDAORowType::exam);
        });
    agendasDAO = DAOExcel::Agenda->FillData(
        [this](const DAO::Agenda& row) {
            return row.Id_savegame == Engine::savegame && row.Notificado == 0 &&
                   row.Day >= engineRef.current_day;
        },
        SoonerFirst);
}

void AgendaDAO::RemindAgain() {
    for (DAO::Agenda* row : DAOExcel::Agenda->fill())
        if (row->Id_savegame == Engine::savegame && row->Day > engineRef.current_day) row->Notificado = 0;
}

void AgendaDAO::InsertNewRow(float globalDay, int appear_day, const std::string& literal,
                             AgendaDAORowType type, const std::string& extra) {
    if (globalDay <= engineRef.current_day - 0.1f) return;
    for (const DAO::Agenda* row : agendasDAO) {
        if (row->Type != int(type)) continue;
        if (type == AgendaDAORowType::wedding) {
            platform::LogWarning("Ibamos a volver añadir wedding en la agenda, no hace falta");
            return;
        }
        if (!extra.empty() && row->Extra_data == extra) return;
    }
    DAO::Agenda* row = DAOExcel::Agenda->New();
    row->Id_savegame = Engine::savegame;
    row->Day = globalDay;
    row->Appear_day = appear_day;
    row->Literal = literal;
    row->Type = int(type);
    row->Extra_data = extra;
    row->Save();
    agendasDAO.insert(std::ranges::upper_bound(agendasDAO, row->Day, {}, &DAO::Agenda::Day), row);
}

void AgendaDAO::RemoveRows(AgendaDAORowType type, float globalDay) {
    const auto isMeant = [=](const DAO::Agenda& row) {
        return row.Id_savegame == Engine::savegame && row.Type == int(type) && row.Day == globalDay;
    };
    std::erase_if(agendasDAO, [&](const DAO::Agenda* row) { return isMeant(*row); });
    DAOExcel::Agenda->DeleteData(isMeant);
}

void AgendaDAO::HourlyUpdate() {
    const float now = engineRef.current_day;
    std::erase_if(agendasDAO, [now](const DAO::Agenda* row) { return row->Day <= now; });
    while (!agendasDAO.empty() && agendasDAO.front()->Day < now + daysAdvise) {
        DAO::Agenda& next = *agendasDAO.front();
        if (!RemindOf(next)) return;  // an event that isn't paid yet delays later reminders, too
        next.Notificado = 1;
        agendasDAO.erase(agendasDAO.begin());
    }
}

std::vector<DAO::Agenda*> AgendaDAO::GetNextTen(float current_day) const {
    return DAOExcel::Agenda->FillData(
        [&](const DAO::Agenda& row) {
            return row.Id_savegame == Engine::savegame && current_day >= float(row.Appear_day) &&
                   row.Day >= current_day - 1 && !IsGone(row);
        },
        SoonerFirst, 10);
}

// Rows about the release of a game are always about its launch party. Those about a console are if the id is
// negative, because a positive one is that of the console.
std::optional<std::int64_t> AgendaDAO::EventIdOf(const DAO::Agenda& row) {
    using enum AgendaDAORowType;
    const std::int64_t id = platform::ToWhole(row.Extra_data).value_or(0);
    const auto type = AgendaDAORowType(row.Type);
    if (type == evento || type == release_game) return id;
    return type == release_platform && id < 0 ? std::optional(-id) : std::nullopt;
}

// A canceled event is in `events` again after loading, until its day.
DAO::Event* AgendaDAO::EventOf(const DAO::Agenda& row) const {
    const auto id = EventIdOf(row);
    const auto event = id ? engineRef.events->GetEvent(*id) : nullptr;
    return event && !event->Canceled ? &*event : nullptr;
}

bool AgendaDAO::WasYesterday(const DAO::Agenda& row) const {
    return row.Day < std::floor(engineRef.current_day);
}
// An event that the player left halfway isn't over, because it begins again.
bool AgendaDAO::IsOver(const DAO::Agenda& row) const {
    const auto id = EventIdOf(row);
    const auto left = engineRef.eventController->LeftHalfway();
    return id && !EventOf(row) && !(left && left->Id == *id);
}
// An event that is over stays in the list until midnight, but disappears at once if it was cancelled before
// its date. A delivery disappears when it arrives.
bool AgendaDAO::IsGone(const DAO::Agenda& row) const {
    const bool isPast = row.Day <= engineRef.current_day;
    if (row.Type == int(AgendaDAORowType::delivery)) return isPast;
    return IsOver(row) && (!isPast || WasYesterday(row));
}

DAO::Link<DAO::Agenda> AgendaDAO::GetNext() const {
    for (DAO::Agenda* row : GetNextTen(engineRef.current_day))
        if (!WasYesterday(*row) && !IsOver(*row)) return row;
    return nullptr;
}

int AgendaDAO::GetMonthFromDate(float date) {
    return LocaleManager::getDateTime(date).Month;
}
