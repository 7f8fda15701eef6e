// When people come to the house, and word about them.
#pragma once
#include <string_view>

class VidstarController;

namespace Visits {

bool IsRightHour();  // nobody rings the bell at night

// That somebody has left without the player. `key` begins the texts that say why.
void TellGone(const VidstarController& visitor, std::string_view key);

}  // namespace Visits
