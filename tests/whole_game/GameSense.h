// Chooses what a gaming channel films next: popular games, and the kinds of video that the shelf advises.
#pragma once
#include <cstdint>
#include <string_view>

#include "simulation/video/VideoType.h"

namespace GameSense {

float AppetiteFor(VideoType kind, std::int64_t game);  // at most 100
float WorthOf(std::int64_t game);  // of the best kind of video that the player has learned
float WorthOf(std::string_view title);
int CountFresh();  // the owned games that viewers still want to see

}  // namespace GameSense
