// The sign of what somebody is to the player, the same on every screen.
#pragma once
#include <algorithm>
#include <iterator>
#include <string_view>

#include "simulation/people/EFriendRelation.h"

inline std::string_view SignOf(EFriendRelation relation) {
    constexpr std::string_view signs[] = {"person", "hello", "friend", "love", "work",
                                          "rose",   "ring",  "rival",  "ring"};
    return signs[std::clamp(int(relation), 0, int(std::size(signs)) - 1)];
}
