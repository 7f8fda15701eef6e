// The calendar on the phone: what comes, and a reminder two days before. `agendaDAO` of Engine.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Agenda;
struct Event;
}  // namespace DAO
class Engine;
enum class AgendaDAORowType : int;

class AgendaDAO {
public:
    static constexpr float daysAdvise = 2;

    explicit AgendaDAO(Engine& engine);
    void Init();
    void RemindAgain();  // after loading, because the countdowns on the screen are gone
    void HourlyUpdate();
    void InsertNewRow(float globalDay, int appear_day, const std::string& literal, AgendaDAORowType type,
                      const std::string& extra);
    void RemoveRows(AgendaDAORowType type, float globalDay);
    std::vector<DAO::Agenda*> GetNextTen(float current_day) const;  // with what was yesterday
    DAO::Link<DAO::Agenda> GetNext() const;                         // from today on
    // None if the row is about something else.
    static std::optional<std::int64_t> EventIdOf(const DAO::Agenda& row);
    DAO::Event* EventOf(const DAO::Agenda& row) const;  // none unless it is about one that still comes
    static int GetMonthFromDate(float date);            // 1 to 12

    std::vector<DAO::Agenda*> agendasDAO;  // what comes and was not announced yet, the next one first

private:
    bool WasYesterday(const DAO::Agenda& row) const;
    bool IsOver(const DAO::Agenda& row) const;  // an event that has been, or was called off
    bool IsGone(const DAO::Agenda& row) const;

    Engine& engineRef;
};
