// The time of day as every clock shows it: ten minutes at once, so that one can read it while it runs.
#pragma once
#include <cmath>
#include <string>

#include "platform/core/Text.h"

namespace Clock {

inline int Minutes(float day) {
    return int((day - std::floor(day)) * 24 * 6) * 10;
}
inline std::string Text(int minutes) {
    return platform::Join(minutes / 60, minutes % 60 ? ":" : ":0", minutes % 60);
}

}  // namespace Clock
