#pragma once
#include <cmath>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

// As short as it can be and still tell numbers apart: 950, 1.5K, 2M, 340M.
inline std::string ShortNumber(double number) {
    return platform::Replace(LocaleManager::formatNumberShort(float(number), number > 1000 ? 1 : 0),
                             LocaleManager::decimal_separator + "0", "");
}

// Rounded down, so that no goal looks reached before it is: 1.2M for 1,299,999.
inline std::string ShortNumberReached(double number) {
    const double tenth = number >= 1e9 ? 1e8 : number >= 1e6 ? 1e5 : number > 1e3 ? 1e2 : 1;
    return ShortNumber(std::floor(number / tenth) * tenth);
}
