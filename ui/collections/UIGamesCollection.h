// The shelf of games. The camera has flown to the real one, and returns when this closes.
#pragma once
#include "ui/collections/UICollectionShelf.h"

class UIGamesCollection : public UICollectionShelf {
public:
    void Out(delegate_OutFinished callback) override;

protected:
    int CountItems() const override;
    std::vector<std::int64_t> GetItems(int start, int limit) const override;
    StoreType GetStore() const override { return StoreType::Games; }
};
