#include "tests/simulation/DifferenceOfSaves.h"

#include <regex>

#include "platform/core/Text.h"

using namespace platform;

static bool IsSameValue(std::string_view one, std::string_view other) {
    if (one == other) return true;
    const auto a = ToNumber(one), b = ToNumber(other);
    if (a && b) return std::abs(*a - *b) <= 2e-6 * std::max(1., std::abs(double(*a)));
    static const std::regex timeOfWriting(R"(.*\d\d-\d\d[ T]\d\d:\d\d.*|.*-\d{4} \d\d:\d\d)");
    return std::regex_match(one.begin(), one.end(), timeOfWriting);
}

std::string DifferenceOfSaves(const std::string& one, const std::string& other) {
    const auto a = Split(one, '\n'), b = Split(other, '\n');
    std::string_view table;
    for (std::size_t i = 0; i < std::min(a.size(), b.size()); ++i) {
        if (a[i].starts_with("###")) table = a[i];
        if (!std::ranges::equal(Split(a[i], '\t'), Split(b[i], '\t'), IsSameValue))
            return Join(table, "\n", a[i], "\n", b[i]);
    }
    return a.size() == b.size() ? "" : Join(a.size(), " lines against ", b.size());
}
