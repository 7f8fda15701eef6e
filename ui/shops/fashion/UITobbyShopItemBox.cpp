/*
 * Makes the garment's box a component derived from `UIGenericShopItemBox`.
 */
#include "ui/shops/fashion/UITobbyShopItemBox.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UITobbyShopItemBox, UIGenericShopItemBox)
