#include "tests/whole_game/WayOfLife.h"

#include <algorithm>
#include <array>

#include "simulation/channel/ChannelType.h"

namespace {

struct LifeOfChannel {
    ChannelType channel;
    WayOfLife life;
};
using enum ChannelType;
constexpr auto lives = std::to_array<LifeOfChannel>({
    {Gaming, {.nature = "Party", .filmsItself = 2, .teamDecides = 3, .partiesOften = true}},
    {Music, {.nature = "Tender", .filmsItself = 4, .teamDecides = 1}},
    {Cocina, {.nature = "Clever", .filmsItself = 3, .teamDecides = 2, .leavesOften = true}},
    {Moda, {.nature = "Star", .filmsItself = 3, .teamDecides = 2, .promotesOften = true}},
});
const WayOfLife* own = nullptr;

}  // namespace

void WayOfLife::Choose(ChannelType type, std::uint64_t seed) {
    const auto place = std::size_t(std::ranges::find(lives, type, &LifeOfChannel::channel) - lives.begin());
    own = &lives[(place + seed / lives.size()) % lives.size()].life;
}
const WayOfLife& WayOfLife::Own() {
    return *own;
}
