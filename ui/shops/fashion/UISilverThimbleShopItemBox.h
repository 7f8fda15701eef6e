// One cosmetic or backdrop on sale.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

class UISilverThimbleShopItemBox : public UIGenericShopItemBox {
public:
    static constexpr int most = 99;
    int NumberOfconsumables = 0;  // owned
    void ShowNumber();
};
