// Whom the player's Vidstar knew before the game began: a newcomer is no stranger in town.
#pragma once
#include <cstdint>
#include <string>

namespace OldAcquaintances {

void Note();                                      // a new game: all whom one knows by now
std::string TellFromWhere(std::int64_t vidstar);  // empty for whoever came later

}  // namespace OldAcquaintances
