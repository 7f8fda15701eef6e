// How well two ingredients go together, and the colour that says so.
#pragma once
#include <cstdint>

#include "platform/core/Math.h"

struct AdecuationResult {
    std::int64_t adecuation = 0;
    platform::Colour colr{0, 0, 0, 0};
};
