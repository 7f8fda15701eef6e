// Nobody asks for the same again as long as there is something else to ask for, nor for a video of what was
// filmed already.
#pragma once
#include <algorithm>
#include <cstdint>
#include <limits>
#include <map>
#include <utility>

namespace DAO {
struct Story;
}

namespace AskedBefore {

using Days = std::map<std::int64_t, float>;       // by the id of a thing
Days LastDays(std::int64_t DAO::Story::* thing);  // on which each was asked for
Days LastDaysOfSubjects();                        // of videos: on which each was asked for or filmed

// Those that are news, with -1 as their day; if there are none, the one that it is the longest since.
template <class List, class Day>
List LongestAgo(List choice, const Day& dayOf) {
    float longest = std::numeric_limits<float>::max();
    for (const auto& one : choice) longest = std::min(longest, dayOf(one));
    std::erase_if(choice, [&](const auto& one) { return dayOf(one) > longest; });
    return choice;
}
template <class List, class Id>
List LongestAgo(List choice, const Days& days, const Id& idOf) {
    return LongestAgo(std::move(choice), [&](const auto& one) {
        const auto found = days.find(std::int64_t(idOf(one)));
        return found == days.end() ? -1 : found->second;
    });
}

}  // namespace AskedBefore
