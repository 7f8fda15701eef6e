/*
 * Makes the brand a component of the scene, with its number as its state.
 */
#include "ui/shops/fashion/UITobbyShopBrand.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITobbyShopBrand)

void UITobbyShopBrand::CheckNumberOfClothesOfTheBrand() {
    UNBUILT;
}
void UITobbyShopBrand::EnterIntoBrandShop() {
    UNBUILT;
}
