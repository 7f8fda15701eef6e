/*
 * Converts a note name such as F#3 to its MIDI key, and a key to its frequency.
 */
#include "platform/sound/Pitch.h"

#include <cmath>

namespace platform::Pitch {

std::optional<int> Read(std::string_view name) {
    // A letter's index is its distance from C in semitones: Bb5 gives 11 - 1 + 12 * 6 = 82.
    constexpr std::string_view letters = "C D EF G A B";
    const std::size_t step = name.empty() || name[0] == ' ' ? letters.npos : letters.find(name[0]);
    if (step == letters.npos) return {};
    name.remove_prefix(1);
    int key = int(step);
    if (name.starts_with('#'))
        ++key, name.remove_prefix(1);
    else if (name.starts_with('b'))
        --key, name.remove_prefix(1);
    if (name.size() != 1 || name[0] < '0' || name[0] > '8') return {};
    return key + 12 * (name[0] - '0' + 1);
}

float Frequency(int key) {
    return 440 * std::pow(2.f, float(key - 69) / 12);
}

}  // namespace platform::Pitch
