// Chords by their names, laid out as a pianist would.
#pragma once
#include <optional>
#include <string_view>
#include <vector>

namespace platform::Chord {

// "F#m7": its keys from the lowest up, close together and around the octave above `lowest`.
// The bass plays the root of large chords, so it is left out of them.
std::optional<std::vector<int>> Keys(std::string_view name, int lowest);

}  // namespace platform::Chord
