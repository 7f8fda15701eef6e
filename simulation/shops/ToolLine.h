// Kitchen tools and instruments come in lines. A better one takes the place of those before it, however many
// of them the player has skipped; they stay owned, and come back when it goes.
#pragma once
#include <algorithm>
#include <vector>

namespace ToolLine {

template <class Row>
bool IsBetter(const Row& one, const Row& other);  // further up the same line

template <class Row>
bool HasBetter(const Row& one, const std::vector<const Row*>& owned) {
    return std::ranges::any_of(owned, [&](const Row* other) { return IsBetter(*other, one); });
}

template <class Row>
std::vector<const Row*> InPlace(const std::vector<const Row*>& owned) {
    std::vector<const Row*> present = owned;
    std::erase_if(present, [&](const Row* one) { return HasBetter(*one, owned); });
    return present;
}

// Which of those that are in place leaves when this one comes; none if its place is free.
template <class Row>
const Row* ReplacedBy(const Row& coming, const std::vector<const Row*>& inPlace) {
    const auto leaving =
        std::ranges::find_if(inPlace, [&](const Row* one) { return IsBetter(coming, *one); });
    return leaving == inPlace.end() ? nullptr : *leaving;
}

}  // namespace ToolLine
