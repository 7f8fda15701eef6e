#include "ui/shops/UISuperfoodShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UISuperfoodShop, UIGenericShop)

void UISuperfoodShop::FillShop() {
    UNBUILT;
}
void UISuperfoodShop::FillSuperfood() {
    UNBUILT;
}
void UISuperfoodShop::ItemSelected(const DAO::Food_data& food, UIGenericShopItemBox& box) {
    UNBUILT;
}
void UISuperfoodShop::OnSuperfoodPurchaseClicked() {
    UNBUILT;
}
UIGenericShopItemBox* UISuperfoodShop::GetItemBox() {
    return UNBUILT;
}
