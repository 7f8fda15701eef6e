// How hot a game, a song, a recipe or an outfit is.
#pragma once

namespace platform {
class Tag;
}  // namespace platform

// `trend`: below 0 it is out of fashion, above 0 in fashion. `heat` is 0 to 100.
void ShowHeat(platform::Tag& tag, int trend, float heat);
