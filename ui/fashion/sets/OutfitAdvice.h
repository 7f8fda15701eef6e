// Why an outfit has few stars: one line. What only viewers can teach stays theirs to tell.
#pragma once
#include <string>

namespace DAO {
struct Moda_set;
}

std::string AdviceFor(const DAO::Moda_set& outfit);         // empty for a good one
std::string ManyStylesAdvice(const DAO::Moda_set& outfit);  // names them all; empty if they aren't too many
