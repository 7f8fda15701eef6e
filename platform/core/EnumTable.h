// Tables that have a place for each member of an enumeration.
//     std::array<float, EnumCount<Weather>()> rain;                     // rain[std::size_t(Weather::Windy)]
//     static_assert(HasRowOfEach(climates, &Climate::weather), "...");  // a missing row doesn't compile
#pragma once
#include <cstddef>
#include <string_view>
#include <utility>

namespace platform {

// What is no member has no name for the compiler, which writes "value = (Weather)3]" then.
template <class E, E value>
constexpr bool IsMember() {
    const std::string_view name = __PRETTY_FUNCTION__;
    std::size_t last = name.size() - 2;
    while (name[last] >= '0' && name[last] <= '9') --last;
    return name[last] != ')';
}

// One more than the highest value, which is below 256.
template <class E>
constexpr std::size_t EnumCount() {
    std::size_t count = 0;
    [&]<std::size_t... i>(std::index_sequence<i...>) {
        ((count = IsMember<E, E(i)>() ? i + 1 : count), ...);
    }(std::make_index_sequence<256>());
    return count;
}

// Whether table[std::size_t(member)] is that member's own row, for each of them.
template <class Table, class Row, class E>
constexpr bool HasRowOfEach(const Table& table, E Row::* member) {
    if (std::size(table) != EnumCount<E>()) return false;
    for (std::size_t i = 0; i < std::size(table); ++i)
        if (table[i].*member != E(i)) return false;
    return true;
}

}  // namespace platform
