#include "ui/shops/fashion/UISilverThimble.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UISilverThimble, UIGenericShop)

void UISilverThimble::FillShop() {
    UNBUILT;
}
void UISilverThimble::ResetFilter() {
    UNBUILT;
}
void UISilverThimble::FillSilverThimble() {
    UNBUILT;
}
void UISilverThimble::SetFilter(int f) {
    UNBUILT;
}
void UISilverThimble::ItemSelected(const DAO::Moda_shop_data& product, UIGenericShopItemBox& box,
                                   UISilverThimbleShopItemBox& specificBox) {
    UNBUILT;
}
UISilverThimbleShopItemBox* UISilverThimble::GetItemBox() {
    return UNBUILT;
}
