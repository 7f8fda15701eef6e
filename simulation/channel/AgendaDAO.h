// The calendar on the phone: what comes, and a reminder two days before. `agendaDAO` of Engine.
#pragma once
#include <string>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Agenda;
}  // namespace DAO
class Engine;
enum class AgendaDAORowType : int;

class AgendaDAO {
public:
    static constexpr float daysAdvise = 2;

    explicit AgendaDAO(Engine& engine);
    void Init();
    void HourlyUpdate();
    void InsertNewRow(float globalDay, int appear_day, const std::string& literal, AgendaDAORowType type,
                      const std::string& extra);
    void RemoveRows(AgendaDAORowType type, float globalDay);
    std::vector<DAO::Agenda*> GetNextTen(float current_day) const;  // with what was yesterday
    bool WasYesterday(const DAO::Agenda& row) const;
    DAO::Link<DAO::Agenda> GetNext() const;   // from today on
    static int GetMonthFromDate(float date);  // 1 to 12

    std::vector<DAO::Agenda*> agendasDAO;  // what comes and was not announced yet, the next one first

private:
    Engine& engineRef;
};
