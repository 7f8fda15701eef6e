// Ingredients. What is on sale runs out.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
class UIMarketChefItemBox;

class UIMarketChef : public UIGenericShop {
public:
    int activeFilter = -1;  // IngredienteDAO::MarketIngredientFilter
    void FillShop() override;
    void FillIngredients();
    void OnFilter(int index);
    void IngredientItemSelected(const DAO::Cocina_ingrediente_data& ingredient, UIMarketChefItemBox& box);
    UIMarketChefItemBox* GetIngredientItemBox();
    void OnIngredientsPurchaseClicked();
};
