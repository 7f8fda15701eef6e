// The names of the General MIDI sounds, as a score uses them.
#pragma once
#include <optional>
#include <string_view>

namespace platform::Instruments {

std::optional<int> Program(std::string_view name);  // "Nylon Guitar"
std::optional<int> Kit(std::string_view name);      // "Brush Drums"
std::optional<int> DrumKey(std::string_view name);  // "snare"

}  // namespace platform::Instruments
