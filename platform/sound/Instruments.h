// The names of the General MIDI sounds, as a score uses them.
#pragma once
#include <optional>
#include <string_view>
#include <vector>

namespace platform::Instruments {

std::optional<int> Program(std::string_view name);  // "Nylon Guitar"
std::optional<int> DrumKey(std::string_view name);  // "snare"
// The half tones of a chord above its lowest note: "m7" is 0 3 7 10.
std::optional<std::vector<int>> Chord(std::string_view kind);

}  // namespace platform::Instruments
