#include "simulation/channel/AgendaDAO.h"

#include "platform/core/Unbuilt.h"

void AgendaDAO::Init() {
    UNBUILT;
}
void AgendaDAO::HourlyUpdate() {
    UNBUILT;
}
void AgendaDAO::InsertNewRow(float globalDay, int appear_day, const std::string& literal,
                             AgendaDAORowType type, const std::string& extra) {
    UNBUILT;
}
std::vector<DAO::Agenda*> AgendaDAO::GetNextTen(float current_day) const {
    return UNBUILT;
}
DAO::Link<DAO::Agenda> AgendaDAO::GetNext() const {
    return UNBUILT;
}
int AgendaDAO::GetMonthFromDate(float date) {
    return UNBUILT;
}
int AgendaDAO::GetYearFromDate(float date) {
    return UNBUILT;
}

AgendaDAO::AgendaDAO(Engine& engine) : engineRef(engine) {}
