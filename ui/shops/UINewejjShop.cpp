#include "ui/shops/UINewejjShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UINewejjShop, UIGenericShop)

void UINewejjShop::FillShop() {
    UNBUILT;
}
void UINewejjShop::ResetFilter() {
    UNBUILT;
}
void UINewejjShop::FillNewejj() {
    UNBUILT;
}
void UINewejjShop::SetFilter(int i) {
    UNBUILT;
}
void UINewejjShop::OnDropdownConsoleChanged() {
    UNBUILT;
}
void UINewejjShop::ItemSelected(const DAO::Technology_item& tech, UIGenericShopItemBox& box) {
    UNBUILT;
}
UIGenericShopItemBox* UINewejjShop::GetItemBox() {
    return UNBUILT;
}
