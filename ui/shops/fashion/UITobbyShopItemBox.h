// One garment on sale.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

class UIClothImage;

class UITobbyShopItemBox : public UIGenericShopItemBox {
public:
    platform::Ref<UIClothImage> clothImage;
};
