// The time of day as every clock shows it: ten minutes at once, so that one can read it while it runs.
#pragma once
#include <algorithm>
#include <cmath>
#include <string>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

namespace Clock {

inline int Minutes(float day) {
    constexpr float roundedAway = .1f;  // saves keep seven digits, and eight o'clock isn't 19:50
    constexpr int last = 24 * 6 - 1;    // of the day's steps
    return std::min(int((day - std::floor(day)) * 24 * 6 + roundedAway), last) * 10;
}
inline std::string Text(int minutes) {
    return platform::Join(minutes / 60, minutes % 60 ? ":" : ":0", minutes % 60);
}
// "April 30, 21:30": when something begins.
inline std::string DateAndTime(float day) {
    return LocaleManager::getLiteral("_date_and_time", "date", LocaleManager::formatDate(day), "time",
                                     Text(Minutes(day)));
}
inline std::string Weekday(float day) {  // "Fri"
    return LocaleManager::getLiteral(
        platform::Join("hud_weekday_", LocaleManager::getDateTime(day).DayOfWeek()));
}
// "Fri, 21:30": what happens within a week.
inline std::string WeekdayAndTime(float day) {
    return LocaleManager::getLiteral("_date_and_time", "date", Weekday(day), "time", Text(Minutes(day)));
}

}  // namespace Clock
