// Lists in another order, and one of their elements by chance.
#pragma once

#include "platform/core/Random.h"

namespace Extensions {

template <class List>
void Shuffle(List& list, platform::Random& chance) {
    for (std::size_t n = std::size(list); n > 1; --n) std::swap(list[chance.Index(n)], list[n - 1]);
}
template <class List>
void Shuffle(List& list) {
    Shuffle(list, platform::Random::Shared());
}
template <class List>  // the same seed gives the same order
void Shuffle(List& list, int seed) {
    platform::Random chance{std::uint64_t(seed)};
    Shuffle(list, chance);
}

template <class List>
int PickRandomIndex(const List& source) {
    return int(platform::Random::Shared().Index(std::size(source)));
}

template <class List>  // none, or 0, from an empty list
typename List::value_type PickRandom(const List& source) {
    return source.empty() ? typename List::value_type() : source[std::size_t(PickRandomIndex(source))];
}

template <class List>  // looks a hundred times for an empty place; -1 for an empty list
int PickRandomIndexWhereNull(const List& source) {
    if (std::size(source) == 0) return -1;
    int index = 0;
    for (int tries = 0; tries < 100; ++tries)
        if (!source[std::size_t(index = PickRandomIndex(source))]) break;
    return index;
}

}  // namespace Extensions
