#include "ui/shops/fashion/UITobbyShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UITobbyShop, UIGenericShop)

void UITobbyShop::InitShop(UIWebShopScreen& webShop) {
    UNBUILT;
}
void UITobbyShop::FillShop() {
    UNBUILT;
}
void UITobbyShop::ResetFilter() {
    UNBUILT;
}
void UITobbyShop::backClicked() {
    UNBUILT;
}
void UITobbyShop::FillBrandPanel() {
    UNBUILT;
}
void UITobbyShop::SelectBrand(int brandnumber) {
    UNBUILT;
}
void UITobbyShop::FillTobby() {
    UNBUILT;
}
void UITobbyShop::SetFilter(int i) {
    UNBUILT;
}
void UITobbyShop::ChangeCurrentTab(int tab) {
    UNBUILT;
}
void UITobbyShop::OnDropdownConsoleChanged() {
    UNBUILT;
}
void UITobbyShop::ItemSelected(DAO::Cloth_item& cloth, UITobbyShopItemBox& box) {
    UNBUILT;
}
void UITobbyShop::OnTabRight() {
    UNBUILT;
}
void UITobbyShop::OnTabLeft() {
    UNBUILT;
}
void UITobbyShop::OnAlt() {
    UNBUILT;
}
UITobbyShopItemBox* UITobbyShop::GetItemBox() {
    return UNBUILT;
}
