#include "ui/shops/UIGenericShopItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGenericShopItemBox)

void UIGenericShopItemBox::SetPrice(float price) {
    UNBUILT;
}
void UIGenericShopItemBox::UpdatePrice() {
    UNBUILT;
}
void UIGenericShopItemBox::OnMoneyChange(const EventMoneyChange& event) {
    UNBUILT;
}
void UIGenericShopItemBox::ChangeState(itemState state) {
    UNBUILT;
}
void UIGenericShopItemBox::UpdateAlreadyOwned(int owned, int max) {
    UNBUILT;
}
void UIGenericShopItemBox::setPowerArrows(int pos, float value) {
    UNBUILT;
}
void UIGenericShopItemBox::ButtonPressed() {
    UNBUILT;
}
