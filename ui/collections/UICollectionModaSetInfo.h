// An outfit on the shelf: its styles, colours and seasons. One doesn't sell it, one throws it away.
#pragma once
#include "ui/collections/UICollectionItemBox.h"

class UICollectionModaSetInfo : public UICollectionItemBox {
public:
    void OpenSellMenu() override;

    // ---- Set by its template. The last three hold a place for the first and one for the second.
    platform::Ref<platform::Label> title;
    platform::Ref<platform::Image> marcaImg;
    platform::Ref<platform::SceneObject> styles, colours, seasons;

protected:
    void ShowItem() override;
    void InitializePhoto(CoverReceiver show) override;
    void Refresh() override;
    SellType GetSellType() const override { return SellType::ModaSet; }

private:
    bool IsInVideo() const;
    void Discard();
};
