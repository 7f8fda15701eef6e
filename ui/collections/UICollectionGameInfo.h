// A game on the shelf. Without its console, its button leads to the shop, or says that the console lies in a
// parcel, or that no shop sells it.
#pragma once
#include "simulation/shops/PuchaseState.h"
#include "ui/collections/UICollectionItemBox.h"

class UICollectionGameInfo : public UICollectionItemBox {
public:
    void OnOK() override;
    void ButtonBuyConsole();

    // ---- Set by its template.
    platform::Ref<platform::Image> consola, genero;
    platform::Ref<platform::Label> nombreConsola, textGenero, launchDate;

protected:
    void ShowItem() override;
    void InitializePhoto(CoverReceiver show) override;
    void Refresh() override;
    SellType GetSellType() const override { return SellType::VideoGame; }

private:
    PuchaseState console_ = PuchaseState::NotOwned;
    bool canBuyConsole_ = false;  // it is missing, and on sale today
};
