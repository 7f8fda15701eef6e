// The shelf of outfits: choose one to show in a video.
#pragma once
#include "ui/collections/UICollectionShelf.h"

class UICollectionModaSet : public UICollectionShelf {
public:
    void RefreshScreen() { FillData(); }

protected:
    int CountItems() const override;
    std::vector<std::int64_t> GetItems(int start, int limit) const override;
    StoreType GetStore() const override { return StoreType::ModaProducts; }
};
