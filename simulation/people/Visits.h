// Word about people who came to the house.
#pragma once
#include <string_view>

class VidstarController;

namespace Visits {

// That somebody has left without the player. `key` begins the texts that say why.
void TellGone(const VidstarController& visitor, std::string_view key);

}  // namespace Visits
