// One kind of garment, as a tab of the clothes shop.
#pragma once
#include "platform/scene/Component.h"

class UITobbyShop;

class UITobbyFilters : public platform::Component {
public:
    int filternumber = 0;      // ClothType
    int secondaryfilter = -1;  // a second one
    int tabPosition = 0;
    platform::Ref<UITobbyShop> parent;
    void CheckNumberOfClothesOfTheFilter();
    bool IsFilterActive() const;
    int GetFilter() const { return filternumber; }
    int GetTabPosition() const { return tabPosition; }
};
