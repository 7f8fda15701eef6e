// How LocaleManager writes numbers, money, durations and dates.
#include <cmath>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

using platform::Join;
using platform::ToText;

namespace {

// Day 0 of the game's time: 35 years of 365 days and 9 leap days make 12,784.
constexpr std::int64_t firstDay = 12784;  // 1 January 2005, counted from 1970

// Puts a separator after each digit that has a multiple of three characters behind it: in 1234567
// after the 1 (6 left) and the 4 (3 left).
std::string Grouped(std::string_view digits) {
    std::string text;
    for (std::size_t i = 0; i < digits.size(); ++i) {
        text += digits[i];
        const std::size_t left = digits.size() - i - 1;
        // Without the test for the minus, -123456 would begin with "-" and a separator, because
        // six digits follow the sign.
        if (left > 0 && left % 3 == 0 && digits[i] != '-') text += LocaleManager::mile_separator;
    }
    return text;
}

// Rounds the number as it is written: 2.675 becomes 2.68, although the float itself is a little smaller.
std::string Rounded(float number, int decimals) {
    // Goes through the written form, because a direct conversion to double would keep the float's
    // error.
    const double exact = platform::ToNumber(ToText(number)).value_or(0);
    const double step = std::pow(10, decimals);
    // In doubles 1.005 * 100 is 100.49999999999999; the tiny factor lifts it over 100.5, so that
    // it becomes 1.01 and not 1.00.
    const double rounded = std::round(exact * step * (1 + 1e-12)) / step;
    // A small negative number rounds to -0, which could be written with a minus; this makes it a
    // plain 0.
    return platform::Fixed(rounded == 0 ? 0 : rounded, decimals);
}

// Gives the unit that shortens a number, such as M for millions, or 1 without a name.
LocaleManager::ShortUnit UnitOf(float number) {
    // The units go from the largest to the smallest, so the first that fits is the right one.
    for (const LocaleManager::ShortUnit& unit : LocaleManager::ShortUnits())
        if (number >= unit.size && number != 1e3f) return unit;  // 1,000 is no longer than 1K
    // Negative numbers end here too: a caller that wants them shortened has to pass the absolute
    // value.
    return {1, ""};
}

}  // namespace

// ---- Numbers and money

std::string LocaleManager::formatNumber(float number, int decimals) {
    // Infinity and NaN are written as 0.
    if (!std::isfinite(number)) number = 0;
    if (decimals <= 0) {
        // This is 2 to the power of 63, the first float beyond std::int64_t. Converting it or
        // anything larger would be undefined, so such numbers are written as the nearest limit.
        constexpr float end = 9.2233720368547758e18f;
        if (number >= end) return formatNumber(std::numeric_limits<std::int64_t>::max());
        if (number < -end) return formatNumber(std::numeric_limits<std::int64_t>::min());
        // Without decimals the fraction is cut off, not rounded: 2.9 gives 2 and -0.5 gives 0.
        return formatNumber(std::int64_t(number));
    }
    const std::string text = Rounded(number, decimals);
    const std::size_t point = text.find('.');
    // Only the whole part is grouped; the decimals follow the language's own separator instead of
    // the point.
    return Join(Grouped(std::string_view(text).substr(0, point)), decimal_separator, text.substr(point + 1));
}

// Whole numbers don't pass through a float, so every digit is kept.
std::string LocaleManager::formatNumber(std::int64_t number) {
    return Grouped(ToText(number));
}
std::string LocaleManager::formatNumber(std::string_view digits) {
    return Grouped(digits);
}

static std::string WithDollars(std::string number) {
    // The sign stays in front of the dollar: -5 becomes -$5.
    return number.insert(number.starts_with('-') ? 1 : 0, "$");
}
std::string LocaleManager::formatMoney(float number, int decimals) {
    return WithDollars(formatNumber(number, decimals));
}
std::string LocaleManager::Dollars(double amount) {
    // Zero decimals cut the cents off: 9.99 gives $9.
    return formatMoney(float(amount), 0);
}

// Callers rely on the order, largest first: they take the first unit that fits, and the last one
// as the smallest. The arrays are static, so the span stays valid after the call.
std::span<const LocaleManager::ShortUnit> LocaleManager::ShortUnits() {
    static constexpr ShortUnit simplified[] = {{1e12f, "万亿", 2}, {1e8f, "亿", 2}, {1e4f, "万"}},
                               traditional[] = {{1e12f, "兆", 2}, {1e8f, "億", 2}, {1e4f, "萬"}},
                               japanese[] = {{1e12f, "兆", 2}, {1e8f, "億", 2}, {1e4f, "万"}};
    if (currentLanguage == "zh") return simplified;
    if (currentLanguage == "tw") return traditional;
    if (currentLanguage == "ja") return japanese;
    // Not constant, because the sign for a billion is put in again on each call and so follows the
    // current one.
    static ShortUnit thousands[] = {{1e9f, ""}, {1e6f, "M"}, {1e3f, "K"}};
    thousands[0].name = billion_sign;  // "B" would be a thousand times as much in many languages
    return thousands;
}

std::string LocaleManager::formatNumberShort(float num, int decimals) {
    const ShortUnit unit = UnitOf(num);
    const float shown = num / unit.size;
    // From 100 units on the decimals are dropped, and cut rather than rounded: 340.9 million gives
    // 340M.
    return Join(formatNumber(shown, shown >= 100 ? 0 : decimals), unit.name);
}

std::string LocaleManager::formatNumberShortDigits(float num, int decimals, int digits) {
    // The unit is chosen by the size without the sign, so negative numbers are shortened as well.
    const ShortUnit unit = UnitOf(std::abs(num));
    const float shown = std::abs(num) / unit.size;
    // A number with a unit begins with at least one decimal. Decimals then go one by one until the
    // digits fit: 123,456 with 2 decimals and 4 digits gives 123.46, which has five, then 123.5K.
    // Each try starts from the unrounded number. At zero decimals it stops, even if the whole part
    // is still too long.
    int shownDecimals = unit.name.empty() ? decimals : std::max(decimals, 1);
    std::string text = formatNumber(shown, shownDecimals);
    while (CountDigits(text) > digits && shownDecimals > 0) text = formatNumber(shown, --shownDecimals);
    return Join(num < 0 ? "-" : "", text, unit.name);
}

std::string LocaleManager::formatMoneyShortDigits(float number, int decimals, int digits) {
    return WithDollars(formatNumberShortDigits(number, decimals, digits));
}

std::string LocaleManager::formatNumberShortMHz(float num, int decimals) {
    // From 1,000 on it is written in GHz: 3500 with one decimal gives 3.5 GHz.
    return num >= 1000 ? formatNumber(num / 1000, decimals) + " GHz" : formatNumber(num, decimals) + " MHz";
}

// Separators, signs and units don't count towards a limit of digits.
int LocaleManager::CountDigits(std::string_view text) {
    return int(std::count_if(text.begin(), text.end(), [](char c) { return c >= '0' && c <= '9'; }));
}

// ---- Durations and dates

std::string LocaleManager::formatTime(float days) {
    // Rounds to a tenth of an hour: 0.33 days are 7.92 hours, written as 7.9.
    const std::string hours = ToText(std::nearbyint(days * 24 * 10) / 10);
    return getLiteral("_hours_in_all", "n", platform::Replace(hours, ".", decimal_separator));
}

std::string LocaleManager::formatTimeLeft(float days) {
    const auto whole = std::max<std::int64_t>(std::int64_t(std::floor(days)), 0);
    // The hours beyond the whole days: 2.5 days are 60 hours, which leaves 12 after 2 days.
    // Negative times count as 0.
    auto hours = std::max<std::int64_t>(std::int64_t(std::floor(days * 24)) % 24, 0);
    if (days > 0 && whole == 0) hours = std::max<std::int64_t>(hours, 1);  // "in 1h", not "in "
    std::string text;
    if (whole > 0) text = getLiteral(whole == 1 ? "_dia_short" : "_dias_short", "n", ToText(whole));
    // Beyond five days the hours are left out. With neither days nor hours the text is empty.
    if (whole > 5 || hours == 0) return text;
    return Join(text, text.empty() || isSimbolic ? "" : " ", getLiteral("_hora_short", "n", ToText(hours)));
}

std::string LocaleManager::formatTimeLeftSecs(float seconds) {
    // Minutes don't turn into hours: 125.7 seconds give 02:05, and 3,725 give 62:05.
    const auto whole = std::max<std::int64_t>(std::int64_t(std::floor(seconds)), 0);
    const auto twoDigits = [](std::int64_t number) { return Join(number < 10 ? "0" : "", number); };
    return Join(twoDigits(whole / 60), ":", twoDigits(whole % 60));
}

CalendarDate LocaleManager::getDateTime(float time) {
    // The part of the day is cut off: 31.5 is 1 February 2005.
    return CalendarDate::FromDays(firstDay + std::int64_t(time));
}

std::string LocaleManager::formatDate(float time, std::string_view format, bool shortformat) {
    const CalendarDate date = getDateTime(time);
    if (format != "default") return date.Format(format);
    const std::string_view month = months[std::size_t(date.Month - 1)];
    std::string day = shortformat ? Join(date.Day) : DayOfMonth(date.Day);
    // Replaces the day chosen above, in the short form as well.
    if (currentLanguage == default_locale) day = date.Format("dd");  // "January 05"
    // The month's name is itself a key, with "_short" added for the short form; its text is then
    // put into that of "_date", which decides the order.
    return getLiteral("_date", "month", getLiteral(shortformat ? Join(month, "_short") : std::string(month)),
                      "day", day);
}

std::string LocaleManager::DayOfMonth(std::int64_t day) {
    // The first has a text of its own, as French writes "1er".
    return day == 1 ? getLiteral("First_of_month") : ToText(day);
}

CalendarDate LocaleManager::formatDate(int month, int year) {
    // Month 1 of year 0 is the default CalendarDate; month 3 of year 2 is 26 months later.
    return CalendarDate().PlusMonths(month - 1 + 12 * year);
}

float LocaleManager::DeFormatDate(const CalendarDate& date) {
    // Counts in days of 86,400 seconds from the default CalendarDate.
    return float(CalendarDate().SecondsUntil(date) / 86400);
}
