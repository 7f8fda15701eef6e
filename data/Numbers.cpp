/*
 * Reads and writes numbers independently of the locale, on top of std::from_chars and
 * std::to_chars. Both parse functions trim blanks, read the whole text through Read and fall back
 * to 0; parselong asks parsefloat what kind of text it has failed on. The writers append to a
 * string that the caller owns, and whole floats below ten million take the way of the integers.
 */
#include "data/Numbers.h"

#include <charconv>
#include <cmath>

namespace DAO {
namespace {

bool IsBlank(char c) {
    return c == ' ' || (c >= '\t' && c <= '\r');
}

std::string_view TrimBlanks(std::string_view text) {
    while (!text.empty() && IsBlank(text.front())) text.remove_prefix(1);
    while (!text.empty() && IsBlank(text.back())) text.remove_suffix(1);
    return text;
}

// Reads the whole text as a number. A plus sign in front is allowed.
template <class Number>
std::errc Read(std::string_view text, Number& value) {
    // from_chars knows no plus sign, so it is removed first. Without the second check "+-5" would
    // pass as -5.
    if (text.starts_with('+')) {
        text.remove_prefix(1);
        if (text.starts_with('-')) return std::errc::invalid_argument;
    }
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    // Left-over characters make the text invalid, as in "12abc".
    return error == std::errc() && end != text.data() + text.size() ? std::errc::invalid_argument : error;
}

// Removes the commas from the digits in front of the decimal point: "1,500.5" becomes "1500.5".
std::string WithoutGroups(std::string_view text) {
    std::string plain;
    bool wholePart = true, digitSeen = false;
    for (const char c : text) {
        if (c == '.' || c == 'e' || c == 'E') wholePart = false;
        // A comma before the first digit stays, so ",5" is refused later instead of being read as
        // 5.
        if (c == ',' && wholePart && digitSeen) continue;
        digitSeen |= c >= '0' && c <= '9';
        plain += c;
    }
    return plain;
}

}  // namespace

// `reading` is written only when something is wrong, so the caller must set it to Fine beforehand.
std::int64_t parselong(std::string_view data, Reading* reading) {
    std::int64_t value = 0;
    if (Read(data, value) == std::errc()) return value;
    const std::string_view text = TrimBlanks(data);
    if (Read(text, value) == std::errc()) return value;
    if (reading && !text.empty()) {
        *reading = Reading::Fraction;
        // Only the note matters here, not the value: "2.5" leaves Fraction standing, while "abc"
        // turns it into NoNumber.
        parsefloat(text, reading);
    }
    return 0;
}

float parsefloat(std::string_view data, Reading* reading) {
    std::string_view text = TrimBlanks(data);
    if (text.empty()) return 0;
    std::string plain;
    // `plain` holds the characters that `text` now points to, so it must live as long.
    if (text.find(',') != text.npos) text = plain = WithoutGroups(text);
    float value = 0;
    const std::errc error = Read(text, value);
    // from_chars accepts "nan", which is refused here, and "Infinity", which AppendNumber writes.
    if (error == std::errc() && !std::isnan(value)) return value;
    if (reading && error != std::errc::result_out_of_range) *reading = Reading::NoNumber;
    return 0;
}

void AppendNumber(std::string& to, std::int64_t value) {
    char digits[24];
    to.append(digits, std::to_chars(digits, digits + sizeof digits, value).ptr);
}

void AppendNumber(std::string& to, float value) {
    if (std::isinf(value)) return void(to += value < 0 ? "-Infinity" : "Infinity");  // a date of "never"
    if (std::isnan(value)) value = 0;  // every sum with it would become NaN, too
    if (std::fabs(value) < 1e7f && value == std::trunc(value)) return AppendNumber(to, std::int64_t(value));

    // Write one digit, a point, six more digits and the exponent, for example "-1.234568e+07".
    char text[24];
    char* end = std::to_chars(text, text + sizeof text, value, std::chars_format::scientific, 6).ptr;
    char* mark = std::find(text, end, 'e');
    int exponent = 0;
    // The plus sign of the exponent is skipped, as from_chars would stop at it.
    std::from_chars(mark + (mark[1] == '+' ? 2 : 1), end, exponent);
    const char* first = text + (*text == '-');
    char digits[7] = {first[0]};
    std::copy(first + 2, first + 8, digits + 1);
    int count = 7;
    while (count > 1 && digits[count - 1] == '0') --count;

    if (first != text) to += '-';
    // 12345678 has the exponent 7 and becomes "1.234568E+07".
    if (exponent < -4 || exponent > 6) {
        to += digits[0];
        if (count > 1) to.append(1, '.').append(digits + 1, count - 1);
        to.append(exponent < 0 ? "E-" : "E+");
        if (std::abs(exponent) < 10) to += '0';
        AppendNumber(to, std::int64_t(std::abs(exponent)));
    } else if (exponent < 0) {
        // 0.00012 has the digits "12" and the exponent -4, which gives "0.", three zeros and "12".
        to.append("0.").append(-exponent - 1, '0').append(digits, count);
    } else {
        // 1234.5 has the digits "12345" and the exponent 3: four go before the point and one after
        // it. 1200000.125 rounds to the digits "12" and the exponent 6, so five zeros fill it up.
        to.append(digits, std::min(count, exponent + 1));
        if (count <= exponent)
            to.append(exponent + 1 - count, '0');
        else if (count > exponent + 1)
            to.append(1, '.').append(digits + exponent + 1, count - exponent - 1);
    }
}

}  // namespace DAO
