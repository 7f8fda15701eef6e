// A day of the calendar, with the time of day.
#pragma once
#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

struct CalendarDate {
    int Year = 2005, Month = 1, Day = 1;
    int Hour = 0, Minute = 0, Second = 0;

    static CalendarDate Now();  // the player's own clock, local time
    static CalendarDate FromDays(std::int64_t daysSince1970);
    std::int64_t Days() const;  // since 1 January 1970
    int DayOfWeek() const;      // 0 is Sunday
    bool IsValid() const;       // 30 February isn't
    CalendarDate PlusMonths(int months) const;
    // Reads "yyyy/MM/dd HH:mm:ss", or none if it isn't one.
    static std::optional<CalendarDate> Parse(std::string_view text);
    double SecondsUntil(const CalendarDate& later) const;
    std::string Format(std::string_view pattern) const;  // "dd/MM/yyyy HH:mm:ss"
    friend auto operator<=>(const CalendarDate&, const CalendarDate&) = default;
};
