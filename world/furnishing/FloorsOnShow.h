// Which floors of a house one sees.
#pragma once

namespace FloorsOnShow {

// While a new house is shown or a video is being made, floors don't matter. The collection of games counts
// for some.
bool AreAll(bool inCollectionToo);
// After things came or went: all floors and walls look at what is on them, and show or hide it.
void Refresh();

}  // namespace FloorsOnShow
