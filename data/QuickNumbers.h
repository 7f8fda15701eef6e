// The quick way to read numbers as this game writes them: reading a save is mostly this. Each moves
// `at` to the tab or the end behind the number, or returns false and leaves it: then the number is
// written in another way, and read with parselong or parsefloat.
#pragma once
#include <bit>
#include <cstdint>
#include <cstring>

namespace DAO {

// Up to seven digits at once, without a branch for each. Returns how many there are.
inline int TakeDigits(const char*& at, const char* last, std::uint32_t& value) {
    static_assert(std::endian::native == std::endian::little);
    std::uint64_t text = 0;
    if (last - at >= 8)
        std::memcpy(&text, at, 8);
    else
        std::memcpy(&text, at, last - at);
    const std::uint64_t digits = text ^ 0x3030303030303030;  // '0' to '9' turn into 0 to 9
    const std::uint64_t others = (digits | (digits + 0x7676767676767676)) & 0x8080808080808080;
    const int count = std::countr_zero(others) / 8;
    if (count == 0 || count == 8) return count;
    // The digits move to the end, zeros in front of them; then pairs, fours and eights are added up.
    std::uint64_t sum = digits << (64 - 8 * count);
    sum = sum * 10 + (sum >> 8);
    sum = ((sum & 0x000000ff000000ff) * 0x000f424000000064 +
           ((sum >> 16) & 0x000000ff000000ff) * 0x0000271000000001) >>
          32;
    value = std::uint32_t(sum);
    at += count;
    return count;
}

inline bool IsFieldEnd(const char* at, const char* last) {
    return at == last || *at == '\t';
}

inline bool TakeNumber(const char*& at, const char* last, std::int64_t& value) {
    const char* c = at;
    const bool isNegative = c != last && *c == '-';
    c += isNegative;
    std::uint32_t digits = 0;
    const int count = TakeDigits(c, last, digits);
    if (count == 0 || count == 8 || !IsFieldEnd(c, last)) return false;
    value = isNegative ? -std::int64_t(digits) : digits;
    at = c;
    return true;
}

inline bool TakeNumber(const char*& at, const char* last, float& value) {
    const char* c = at;
    const bool isNegative = c != last && *c == '-';
    c += isNegative;
    std::uint32_t whole = 0, fraction = 0;
    const int count = TakeDigits(c, last, whole);
    if (count == 0 || count == 8) return false;
    float result = whole;
    if (c != last && *c == '.') {
        constexpr std::uint32_t tens[] = {1, 10, 100, 1000, 10000, 100000, 1000000, 10000000};
        const int decimals = TakeDigits(++c, last, fraction);
        // A float holds up to seven digits exactly, so dividing two of them gives the nearest one.
        if (decimals == 0 || count + decimals > 7) return false;
        result = float(whole * tens[decimals] + fraction) / float(tens[decimals]);
    }
    if (!IsFieldEnd(c, last)) return false;
    value = isNegative ? -result : result;
    at = c;
    return true;
}

}  // namespace DAO
