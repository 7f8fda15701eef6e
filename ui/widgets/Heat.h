// How hot a game, a song, a recipe or an outfit is.
#pragma once

namespace platform {
class Tag;
}  // namespace platform

// `heat` is 0 to 100; `direction` tells whether it falls (-1), stays or rises (1).
void ShowHeat(platform::Tag& tag, int direction, float heat);
