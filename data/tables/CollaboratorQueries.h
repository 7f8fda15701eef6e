// What a teammate of some level asks for and feels.
#pragma once
#include <cstdint>

#include "data/Link.h"

namespace DAO {

struct Collaborator_contract;
struct Collaborator_performance_feedback;
struct Collaborator_salary;

// The row of that level, or else of the highest one; none if the table is empty.
Link<const Collaborator_salary> SalaryAt(std::int64_t level);
Link<const Collaborator_performance_feedback> FeedbackAt(std::int64_t level);

Link<Collaborator_contract> ContractOf(std::int64_t vidstar);  // the one in force
bool LeftInAnger(std::int64_t vidstar);                        // and won't come back

}  // namespace DAO
