// When the notes of a song are to be played: "3.5#0|4.75#0|5.5#0|6.25#1|" are two plain notes, and one that
// is held from 5.5 to 6.25 seconds.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace platform {
struct Score;
}

struct BolaData {
    float time = 0;          // seconds
    bool continous = false;  // ends a held note, which began at the note before
};

namespace BeatChart {

constexpr float earliest = 2, latest = 120;  // seconds between which notes are played

// Its entries after `earliest`. Throws std::runtime_error with "line N, entry N: …".
std::vector<BolaData> Read(std::string_view chart);

// The melody of a score, thinned out until it can be played at that difficulty (0 to 2).
std::string FromScore(const platform::Score& score, int difficulty);

}  // namespace BeatChart
