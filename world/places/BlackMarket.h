// The stall at a party, with decoration, and clothes that no shop has. By chance, it is open on about half of
// the nights.
#pragma once
#include <vector>

#include "data/OfThisGame.h"

class Seller;
namespace DAO {
struct Cloth_item;
struct Decoration_item;
}  // namespace DAO

class BlackMarket {
public:
    BlackMarket();  // tonight's luck, and what the player doesn't own yet

    bool IsOpen() const { return hasShop_ && !(decorations_.empty() && clothes_.empty()); }
    void Employ(Seller& seller) const;  // with one thing to offer; a closed stall sends them away

    static inline DAO::OfThisGame<bool> isEveryNight;  // for scripts

private:
    bool hasShop_;
    std::vector<const DAO::Decoration_item*> decorations_;
    std::vector<const DAO::Cloth_item*> clothes_;
};
