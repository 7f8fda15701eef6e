// What of all technology is on offer: a computer grows step by step, so of each part only the next better
// one.
#pragma once
#include "simulation/shops/TechnologyDAO.h"

namespace TechnologyOffers {

// For the computer of that group, with what it has already; by model, the better ones later.
TechnologyDAO::Items For(int group);
bool IsForChannel(const DAO::Technology_item& item);  // green screens are for music
// Bought for that computer, even if it hasn't come yet. Phones and green screens belong to every computer.
const DAO::Technology_owned* FindOwned(const DAO::Technology_item& item, int group);

struct Rank {
    int place, of;  // among all of its model; 1 is the humblest
};
Rank RankOf(const DAO::Technology_item& item);

}  // namespace TechnologyOffers
