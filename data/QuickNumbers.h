// The quick way to read numbers as this game writes them: reading a save is mostly this. Each moves
// `at` to the tab or the end behind the number, or returns false and leaves it: then the number is
// written in another way, and read with parselong or parsefloat.
#pragma once
#include <cstdint>

namespace DAO {

inline bool TakeDigits(const char*& at, const char* last, int most, std::uint64_t& digits) {
    const char* const first = at;
    for (; at != last && unsigned(*at - '0') < 10; ++at) digits = digits * 10 + unsigned(*at - '0');
    return at - first <= most;
}

inline bool IsFieldEnd(const char* at, const char* last) {
    return at == last || *at == '\t';
}

inline bool TakeNumber(const char*& at, const char* last, std::int64_t& value) {
    const char* c = at;
    const bool isNegative = c != last && *c == '-';
    const char* const first = c += isNegative;
    std::uint64_t digits = 0;
    if (!TakeDigits(c, last, 18, digits) || c == first || !IsFieldEnd(c, last)) return false;
    value = isNegative ? -std::int64_t(digits) : digits;
    at = c;
    return true;
}

inline bool TakeNumber(const char*& at, const char* last, float& value) {
    const char* c = at;
    const bool isNegative = c != last && *c == '-';
    const char* const first = c += isNegative;
    std::uint64_t digits = 0;
    if (!TakeDigits(c, last, 7, digits) || c == first) return false;
    float whole = digits;
    if (c != last && *c == '.') {
        const char* const point = ++c;
        if (!TakeDigits(c, last, 8, digits) || digits >= 1 << 24) return false;
        // A float holds both of these exactly, so dividing them gives the nearest one.
        constexpr float tens[] = {1, 1e1f, 1e2f, 1e3f, 1e4f, 1e5f, 1e6f, 1e7f, 1e8f};
        whole = float(digits) / tens[c - point];
    }
    if (!IsFieldEnd(c, last)) return false;
    value = isNegative ? -whole : whole;
    at = c;
    return true;
}

}  // namespace DAO
