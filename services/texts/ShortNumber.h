#pragma once
#include <cmath>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

// As short as it can be and still tell numbers apart: 950, 1.5K, 2M, 340M.
inline std::string ShortNumber(double number) {
    return platform::Replace(LocaleManager::formatNumberShort(float(number), number > 1000 ? 1 : 0),
                             LocaleManager::decimal_separator + "0", "");
}

// Rounded down, so that nothing looks reached before it is: 1.2M for 1,299,999.
inline std::string ShortNumberReached(double number) {
    if (number < 1100)
        return LocaleManager::formatNumber(std::int64_t(number));  // up to 1.1K each one counts
    const double tenth = number >= 1e9 ? 1e8 : number >= 1e6 ? 1e5 : 1e2;
    return ShortNumber(std::floor(number / tenth) * tenth);
}

// "1.2K/5K", with more digits where these can't tell what is missing: "5.23M/5.28M".
inline std::string ShortProgress(double reached, double target, std::string_view unit = {}) {
    const auto hundredths = [isBig = target >= 1e6](double number) {
        const double size = isBig ? 1e6 : 1e3;
        return LocaleManager::formatNumber(float(std::floor(number / size * 100) / 100), 2) +
               (isBig ? "M" : "K");
    };
    const auto whole = [](double number) { return LocaleManager::formatNumber(std::int64_t(number)); };
    const auto tells = [&](auto write) { return reached >= target || write(reached) != write(target); };
    const auto both = [&](auto write) {
        return platform::Join(unit, write(reached), "/", unit, write(target));
    };
    return tells(ShortNumberReached) ? both(ShortNumberReached)
           : tells(hundredths)       ? both(hundredths)
                                     : both(whole);
}
