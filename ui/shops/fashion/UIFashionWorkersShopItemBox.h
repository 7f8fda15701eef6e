// One workshop on sale, with the colours or styles it brings.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

class UIFashionWorkersShopItemBox : public UIGenericShopItemBox {
public:
    void CleanColorsList();
};
