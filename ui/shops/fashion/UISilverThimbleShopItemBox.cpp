#include "ui/shops/fashion/UISilverThimbleShopItemBox.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UISilverThimbleShopItemBox, UIGenericShopItemBox)
