// The shelf of songs: choose one to play in a video.
#pragma once
#include "ui/collections/UICollectionShelf.h"

class UISongsCollection : public UICollectionShelf {
public:
    void In(delegate_InFinished callback) override;
    void OnButtonClose() override;  // an open licence closes first

protected:
    int CountItems() const override;
    std::vector<std::int64_t> GetItems(int start, int limit) const override;
    StoreType GetStore() const override { return StoreType::Music; }

private:
    void OnButtonLicense();
};
