// Sorts a short list by what `key` gives; equal ones keep their order.
#pragma once
#include <algorithm>
#include <vector>

namespace platform {

template <class T, class Key>
void SortInOrder(std::vector<T>& list, Key key) {
    const auto isBefore = [&](const T& a, const T& b) { return key(a) < key(b); };
    for (auto next = list.begin(); next != list.end(); ++next)
        std::rotate(std::upper_bound(list.begin(), next, *next, isBefore), next, next + 1);
}

}  // namespace platform
