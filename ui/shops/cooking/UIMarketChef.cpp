#include "ui/shops/cooking/UIMarketChef.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMarketChef, UIGenericShop)

void UIMarketChef::FillShop() {
    UNBUILT;
}
void UIMarketChef::FillIngredients() {
    UNBUILT;
}
void UIMarketChef::OnFilter(int index) {
    UNBUILT;
}
void UIMarketChef::IngredientItemSelected(const DAO::Cocina_ingrediente_data& ingredient,
                                          UIMarketChefItemBox& box) {
    UNBUILT;
}
UIMarketChefItemBox* UIMarketChef::GetIngredientItemBox() {
    return UNBUILT;
}
void UIMarketChef::OnIngredientsPurchaseClicked() {
    UNBUILT;
}
