// What the player and the team are in the middle of. Begun in time, it counts for the week that ends.
#pragma once

namespace WorkInHand {
bool IsLearning();    // at school, or over the books at home
void CountForWeek();  // for its goals, before there are new ones
}  // namespace WorkInHand
