// The shelf of recipes: choose one to cook in a video.
#pragma once
#include "ui/collections/UICollectionShelf.h"

class UICookingCollection : public UICollectionShelf {
protected:
    int CountItems() const override;
    std::vector<std::int64_t> GetItems(int start, int limit) const override;
    StoreType GetStore() const override { return StoreType::Ingredients; }
};
