// What the player and the team are in the middle of. Begun in time, it counts for the week that ends.
#pragma once
#include <cstdint>
#include <string_view>

namespace WorkInHand {
bool IsLearning();                            // at school, or over the books at home
std::int64_t Towards(std::string_view goal);  // one of MissionObjectives
void CountForWeek();                          // for its goals, before there are new ones
}  // namespace WorkInHand
