// One brand of the clothes shop.
#pragma once
#include "platform/scene/Component.h"

class UITobbyShopBrand : public platform::Component {
public:
    int brandNumber = 0;
    void CheckNumberOfClothesOfTheBrand();
    void EnterIntoBrandShop();
};
