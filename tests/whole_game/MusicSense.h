// What a music channel films next: fresh covers of hot songs, and lessons in between.
#pragma once
#include <cstdint>

#include "simulation/video/VideoType.h"

namespace MusicSense {

float AppetiteFor(VideoType kind, std::int64_t song);  // 0 to 100
float WorthOf(std::int64_t song);                      // of the best kind of video that is about the song

}  // namespace MusicSense
