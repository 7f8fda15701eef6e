#include "ui/shops/fashion/UIFashionWorkers.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIFashionWorkers, UIGenericShop)

void UIFashionWorkers::FillShop() {
    UNBUILT;
}
void UIFashionWorkers::ResetFilter() {
    UNBUILT;
}
void UIFashionWorkers::FillFashionWorkers() {
    UNBUILT;
}
void UIFashionWorkers::SetFilter(int f) {
    UNBUILT;
}
void UIFashionWorkers::ItemSelected(const DAO::Moda_shop_data& product, UIFashionWorkersShopItemBox& box) {
    UNBUILT;
}
UIFashionWorkersShopItemBox* UIFashionWorkers::GetItemBox() {
    return UNBUILT;
}
