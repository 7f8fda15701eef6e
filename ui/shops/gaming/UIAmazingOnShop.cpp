#include "ui/shops/gaming/UIAmazingOnShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIAmazingOnShop, UIGenericShop)

void UIAmazingOnShop::InitShop(UIWebShopScreen& webShop) {
    UNBUILT;
}
void UIAmazingOnShop::FillShop() {
    UNBUILT;
}
void UIAmazingOnShop::FillAmazinOn() {
    UNBUILT;
}
void UIAmazingOnShop::SelectGamesSortNone() {
    UNBUILT;
}
void UIAmazingOnShop::SelectGamesSortVentas() {
    UNBUILT;
}
void UIAmazingOnShop::SelectGamesSortEstrellas() {
    UNBUILT;
}
void UIAmazingOnShop::SelectGamesSortDate() {
    UNBUILT;
}
void UIAmazingOnShop::OnDropdownConsoleChanged() {
    UNBUILT;
}
void UIAmazingOnShop::OnAlt() {
    UNBUILT;
}
void UIAmazingOnShop::GameItemSelected(DAO::Gaming_game& game, UIGameEditionBox& box) {
    UNBUILT;
}
UIGameItemBox* UIAmazingOnShop::GetGameItemBox() {
    return UNBUILT;
}
void UIAmazingOnShop::ReturnGameBoxToPool(UIGameItemBox& box) {
    UNBUILT;
}
