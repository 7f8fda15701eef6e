#include "ui/shops/UIIdeaShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIIdeaShop, UIGenericShop)

void UIIdeaShop::FillShop() {
    UNBUILT;
}
void UIIdeaShop::FillIdea() {
    UNBUILT;
}
void UIIdeaShop::ItemSelected(const DAO::Decoration_item& deco, UIGenericShopItemBox& box) {
    UNBUILT;
}
UIGenericShopItemBox* UIIdeaShop::GetItemBox() {
    return UNBUILT;
}
