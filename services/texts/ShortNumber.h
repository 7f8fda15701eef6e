#pragma once
#include <algorithm>
#include <cmath>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

// As short as it can be and still tell numbers apart: 950, 1.5K, 2M, 340M.
inline std::string ShortNumber(double number) {
    const auto units = LocaleManager::ShortUnits();
    const auto unit = std::ranges::find_if(units, [&](const auto& one) { return number > one.size; });
    std::string text =
        LocaleManager::formatNumberShort(float(number), unit == units.end() ? 0 : unit->decimals);
    const std::size_t point = text.find(LocaleManager::decimal_separator);
    if (point == text.npos) return text;
    const std::size_t end = std::min(text.find_first_not_of("0123456789", point + 1), text.size());
    const std::size_t last = text.find_last_not_of('0', end - 1);
    const std::size_t kept = last == point ? point : last + 1;
    return text.erase(kept, end - kept);
}

// Rounded down, so that nothing looks reached before it is: 1.2M for 1,299,999.
inline std::string ShortNumberReached(double number) {
    const auto units = LocaleManager::ShortUnits();
    if (number < units.back().size * 1.1)
        return LocaleManager::formatNumber(std::int64_t(number));  // up to 1.1K each one counts
    const auto unit = std::ranges::find_if(units, [&](const auto& one) { return number >= one.size; });
    const double step = unit->size / std::pow(10, unit->decimals);
    return ShortNumber(std::floor(number / step) * step);
}

// "1.2K/5K", with more digits where these can't tell what is missing: "5.23M/5.28M".
inline std::string ShortProgress(double reached, double target, std::string_view sign = {}) {
    const auto units = LocaleManager::ShortUnits();
    const auto unit = std::ranges::find_if(units, [&](const LocaleManager::ShortUnit& one) {
        return one.size < 1e9f && target >= one.size;  // hundredths of a billion tell little
    });
    const auto hundredths = [&](double number) {
        return LocaleManager::formatNumber(float(std::floor(number / unit->size * 100) / 100), 2) +
               std::string(unit->name);
    };
    const auto whole = [](double number) { return LocaleManager::formatNumber(std::int64_t(number)); };
    const auto tells = [&](auto write) { return reached >= target || write(reached) != write(target); };
    const auto both = [&](auto write) {
        return platform::Join(sign, write(reached), "/", sign, write(target));
    };
    if (tells(ShortNumberReached)) return both(ShortNumberReached);
    return unit != units.end() && tells(hundredths) ? both(hundredths) : both(whole);
}
