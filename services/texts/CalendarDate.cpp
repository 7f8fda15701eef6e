#include "services/texts/CalendarDate.h"

#include <chrono>

#include "platform/core/Text.h"
#include "platform/core/Time.h"

namespace {

using std::chrono::days;
using std::chrono::sys_days;
using std::chrono::year_month_day;

year_month_day Of(const CalendarDate& date) {
    return {std::chrono::year(date.Year), std::chrono::month(unsigned(date.Month)),
            std::chrono::day(unsigned(date.Day))};
}

std::string Padded(int number, std::size_t width) {
    std::string text = platform::ToText(std::int64_t(number));
    if (text.size() < width) text.insert(0, width - text.size(), '0');
    return text;
}

}  // namespace

CalendarDate CalendarDate::Now() {
    const std::time_t now = platform::Time::CalendarSeconds();
    std::tm local{};
    localtime_r(&now, &local);
    return {local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min, local.tm_sec};
}

CalendarDate CalendarDate::FromDays(std::int64_t daysSince1970) {
    const year_month_day date{sys_days(days(daysSince1970))};
    return {int(date.year()), int(unsigned(date.month())), int(unsigned(date.day()))};
}

std::int64_t CalendarDate::Days() const {
    return sys_days(Of(*this)).time_since_epoch().count();
}

int CalendarDate::DayOfWeek() const {
    return int(std::chrono::weekday(sys_days(Of(*this))).c_encoding());
}

bool CalendarDate::IsValid() const {
    return Month > 0 && Day > 0 && Of(*this).ok() && Hour >= 0 && Hour < 24 && Minute >= 0 && Minute < 60 &&
           Second >= 0 && Second < 60;
}

CalendarDate CalendarDate::PlusMonths(int months) const {
    const year_month_day moved = Of(*this) + std::chrono::months(months);
    const year_month_day last{moved.year() / moved.month() / std::chrono::last};
    CalendarDate result = *this;
    result.Year = int(moved.year());
    result.Month = int(unsigned(moved.month()));
    result.Day = int(unsigned(moved.ok() ? moved.day() : last.day()));
    return result;
}

std::string CalendarDate::Format(std::string_view pattern) const {
    std::string text;
    for (std::size_t at = 0; at < pattern.size();) {
        const char letter = pattern[at];
        std::size_t width = 1;
        while (at + width < pattern.size() && pattern[at + width] == letter) ++width;
        at += width;
        switch (letter) {
            case 'y':
                text += Padded(width <= 2 ? Year % 100 : Year, width);
                break;
            case 'M':
                text += Padded(Month, width);
                break;
            case 'd':
                text += Padded(Day, width);
                break;
            case 'H':
                text += Padded(Hour, width);
                break;
            case 'm':
                text += Padded(Minute, width);
                break;
            case 's':
                text += Padded(Second, width);
                break;
            default:
                text.append(width, letter);
        }
    }
    return text;
}

std::optional<CalendarDate> CalendarDate::Parse(std::string_view text) {
    CalendarDate date;
    int* const parts[] = {&date.Year, &date.Month, &date.Day, &date.Hour, &date.Minute, &date.Second};
    std::size_t part = 0;
    for (const std::string_view word : platform::Words(text))
        for (const char separator = word.find('/') != std::string_view::npos ? '/' : ':';
             const std::string_view piece : platform::Split(word, separator)) {
            const std::optional<std::int64_t> number = platform::ToWhole(piece);
            if (!number || part == std::size(parts)) return {};
            *parts[part++] = int(*number);
        }
    if (part != std::size(parts) || !date.IsValid()) return {};
    return date;
}

double CalendarDate::SecondsUntil(const CalendarDate& later) const {
    const auto seconds = [](const CalendarDate& date) {
        return double(date.Days()) * 86400 + date.Hour * 3600 + date.Minute * 60 + date.Second;
    };
    return seconds(later) - seconds(*this);
}
