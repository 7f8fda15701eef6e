// One cosmetic or backdrop on sale.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

class UISilverThimbleShopItemBox : public UIGenericShopItemBox {
public:
    int NumberOfconsumables = 0;  // owned
};
