#include "ui/fashion/workshops/UIModaWorkShopSlots.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaWorkShopSlots)

void UIModaWorkShopSlots::FillData(const DAO::Moda_shop_data& workshop) {
    UNBUILT;
}
void UIModaWorkShopSlots::ResetStars() {
    UNBUILT;
}
void UIModaWorkShopSlots::EnableContent() {
    UNBUILT;
}
void UIModaWorkShopSlots::EnableAvailableToBuy() {
    UNBUILT;
}
void UIModaWorkShopSlots::Sellbutton() {
    UNBUILT;
}
bool UIModaWorkShopSlots::IsSelected() const {
    return UNBUILT;
}
