#include "platform/sound/Chord.h"

#include <algorithm>
#include <string>

#include "platform/sound/Pitch.h"

namespace platform::Chord {
namespace {

// For each kind of chord, its notes as half tones above the root.
// clang-format off
const std::pair<std::string_view, std::vector<int>> chords[] = {
    {"", {0, 4, 7}}, {"m", {0, 3, 7}}, {"5", {0, 7, 12}}, {"6", {0, 4, 7, 9}}, {"m6", {0, 3, 7, 9}}, {"7", {0, 4, 7, 10}},
    {"m7", {0, 3, 7, 10}}, {"maj7", {0, 4, 7, 11}}, {"9", {0, 4, 7, 10, 14}}, {"m9", {0, 3, 7, 10, 14}},
    {"maj9", {0, 4, 7, 11, 14}}, {"add9", {0, 4, 7, 14}}, {"sus2", {0, 2, 7}}, {"sus4", {0, 5, 7}}, {"7sus4", {0, 5, 7, 10}},
    {"dim", {0, 3, 6}}, {"dim7", {0, 3, 6, 9}}, {"m7b5", {0, 3, 6, 10}}, {"aug", {0, 4, 8}}, {"13", {0, 4, 10, 14, 21}}};
// clang-format on

// Gives a number that is higher the worse the keys sound together, and the farther they are from the part's
// range. Two neighbouring keys count most at the top of a chord, and less at its bottom.
float Roughness(const std::vector<int>& keys, int lowest) {
    const std::size_t last = keys.size() - 1;
    float rough = std::abs(float(keys.front() + keys.back()) / 2 - float(lowest + 6));
    if (keys[last] - keys[last - 1] == 1) rough += 8;
    if (keys[1] - keys[0] == 1) rough += 4;
    return rough;
}

}  // namespace

std::optional<std::vector<int>> Keys(std::string_view name, int lowest) {
    const std::size_t rootEnd = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
    const std::optional<int> root = Pitch::Read(std::string(name.substr(0, rootEnd)) + "0");
    const std::string_view kind = name.substr(std::min(rootEnd, name.size()));
    const auto chord = std::ranges::find(chords, kind, [](const auto& one) { return one.first; });
    if (!root || chord == std::end(chords)) return {};

    std::vector<int> keys;
    for (const int step : chord->second)
        if (step != 0 || chord->second.size() < 5)
            keys.push_back(lowest + ((*root + step - lowest) % 12 + 12) % 12);
    std::ranges::sort(keys);
    keys.erase(std::unique(keys.begin(), keys.end()), keys.end());
    std::vector<int> best = keys;
    // Try each inversion of the chord, by moving the highest key down an octave.
    for (std::size_t i = 1; i < keys.size(); ++i) {
        std::ranges::rotate(keys, keys.end() - 1);
        keys.front() -= 12;
        if (Roughness(keys, lowest) < Roughness(best, lowest)) best = keys;
    }
    return best;
}

}  // namespace platform::Chord
