/*
 * Finds pay and feedback by a teammate's level through one shared template, and contracts by a
 * teammate's id. A contract row outlives its end: Active tells whether it is in force, and an
 * ended one may still carry Hater_blocked.
 */
#include "data/tables/CollaboratorQueries.h"

#include "data/DAOExcel.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Collaborator_performance_feedback.h"
#include "data/tables/Collaborator_salary.h"

namespace DAO {

template <class Row>
static Link<const Row> AtLevel(const Store<Row>& store, std::int64_t level) {
    // With levels 1 to 5 in the table, 3 gives its own row and 7 gives that of 5. A level below
    // the lowest also ends at the highest.
    const Row* highest = nullptr;
    for (const Row* row : store.fill()) {
        if (row->Level == level) return row;
        if (!highest || row->Level > highest->Level) highest = row;
    }
    return highest;
}

Link<const Collaborator_salary> SalaryAt(std::int64_t level) {
    return AtLevel<Collaborator_salary>(*DAOExcel::Collaborator_salary, level);
}

Link<const Collaborator_performance_feedback> FeedbackAt(std::int64_t level) {
    return AtLevel<Collaborator_performance_feedback>(*DAOExcel::Collaborator_performance_feedback, level);
}

Link<Collaborator_contract> ContractOf(std::int64_t vidstar) {
    for (Collaborator_contract* row : DAOExcel::Collaborator_contract->fill())
        if (row->Vidstar == vidstar && row->Active == 1) return row;
    return nullptr;
}

// A teammate may have several rows, so one ended contract with the mark is enough.
bool LeftInAnger(std::int64_t vidstar) {
    for (const Collaborator_contract* row : DAOExcel::Collaborator_contract->fill())
        if (row->Vidstar == vidstar && row->Active == 0 && row->Hater_blocked == 1) return true;
    return false;
}

}  // namespace DAO
