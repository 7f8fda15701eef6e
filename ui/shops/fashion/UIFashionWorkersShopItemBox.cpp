#include "ui/shops/fashion/UIFashionWorkersShopItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIFashionWorkersShopItemBox, UIGenericShopItemBox)

void UIFashionWorkersShopItemBox::CleanColorsList() {
    UNBUILT;
}
