// What missions and dreams ask for.
#pragma once
#include <cstdint>

namespace DAO {

struct Mission;
struct Mission_life_data;

std::int64_t TargetOf(const Mission& mission);  // 0 if its design row is gone

inline constexpr int stepsOfADream = 15;
std::int64_t StepOf(const Mission_life_data& dream, int step);  // from 0; 1 beyond the last

}  // namespace DAO
