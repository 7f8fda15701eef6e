#include "simulation/shops/TechnologyOffers.h"

#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"

using DAO::Technology_item;
using enum TechnologyDAO::PCParts;

namespace {

bool Contains(const TechnologyDAO::Items& items, const Technology_item& item) {
    return std::ranges::find(items, &item) != items.end();
}

std::int64_t NextLevel(std::int64_t model, int group) {
    std::int64_t best = model == int(Croma) ? -1 : 0;
    for (const Technology_item* item : TechnologyDAO::GetAll()) {
        const auto* owned = item->Model == model ? TechnologyOffers::FindOwned(*item, group) : nullptr;
        if (owned && owned->Purchasestate != int(PuchaseState::Delivering))
            best = std::max<std::int64_t>(best, item->Model_level);
    }
    const bool skipsOne = model == int(Monitor) && (best == 2 || best == 6);  // there are no levels 3 and 7
    return best + (skipsOne ? 2 : 1);
}

bool IsOffered(const Technology_item& item, int group) {
    if (item.Num_house > Engine::Get()->current_house) return false;
    if (!TechnologyOffers::IsForChannel(item)) return false;
    if (item.Model == int(Mobile)) return Contains(TechnologyDAO::GetActiveMobiles(), item);
    return TechnologyOffers::FindOwned(item, group) || item.Model_level == NextLevel(item.Model, group);
}

}  // namespace

TechnologyDAO::Items TechnologyOffers::For(int group) {
    TechnologyDAO::Items offers;
    for (const Technology_item* item : TechnologyDAO::GetAll())
        if (IsOffered(*item, group)) offers.push_back(item);
    std::ranges::sort(offers, {},
                      [](const Technology_item* item) { return std::pair(item->Model, item->Model_level); });
    return offers;
}

bool TechnologyOffers::IsForChannel(const Technology_item& item) {
    return item.Channel_type == -1 || item.Channel_type == int(Engine::GetChannelType());
}

const DAO::Technology_owned* TechnologyOffers::FindOwned(const Technology_item& item, int group) {
    const bool isForAll = item.Model == int(Mobile) || item.Model == int(Croma);
    for (const DAO::Technology_owned* row : TechnologyDAO::GetAllOwneds())
        if (row->Id_technology == item.Id && (isForAll || row->Id_group == group)) return row;
    return nullptr;
}

TechnologyOffers::Rank TechnologyOffers::RankOf(const Technology_item& item) {
    Rank rank{0, 0};
    for (const Technology_item* other : TechnologyDAO::GetAll()) {
        if (other->Model != item.Model) continue;
        ++rank.of;
        rank.place += other->Model_level <= item.Model_level;
    }
    return rank;
}
