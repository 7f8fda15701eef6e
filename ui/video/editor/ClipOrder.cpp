#include "ui/video/editor/ClipOrder.h"

#include <algorithm>
#include <array>
#include <numeric>

#include "simulation/video/cards/ClipData.h"

// Tries the orders of the clips, of which there are seven at most, until one earns more points. Works on
// copies, because asking a clip for its points changes its colours.
bool HasBetterOrder(const std::vector<std::shared_ptr<ClipData>>& clips) {
    constexpr std::size_t most = 7;
    const std::size_t count = clips.size();
    if (count < 2 || count > most) return false;
    std::array<std::array<int, most>, most> joined{};
    std::array<int, most> begins{}, ends{};
    for (std::size_t i = 0; i < count; ++i) {
        ClipData clip = *clips[i];
        begins[i] = clip.getStartingClipPoints();
        ends[i] = clip.getEndingClipPoints();
        for (std::size_t next = 0; next < count; ++next) {
            ClipData other = *clips[next];
            joined[i][next] = clip.getCombinationPoints(other);
        }
    }
    std::vector<std::size_t> order(count);
    std::iota(order.begin(), order.end(), 0);
    const auto points = [&] {
        int sum = begins[order.front()] + ends[order.back()];
        for (std::size_t i = 1; i < count; ++i) sum += joined[order[i - 1]][order[i]];
        return sum;
    };
    const int now = points();
    while (std::ranges::next_permutation(order).found)
        if (points() > now) return true;
    return false;
}
