// Notes by their names: C4 is the middle of a piano, F#3, Bb5.
#pragma once
#include <optional>
#include <string_view>

namespace platform::Pitch {

std::optional<int> Read(std::string_view name);  // as MIDI counts the keys: C4 is 60
float Frequency(int key);

}  // namespace platform::Pitch
