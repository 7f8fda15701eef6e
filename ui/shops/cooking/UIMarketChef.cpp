#include "ui/shops/cooking/UIMarketChef.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_tienda.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/sound/SoundManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "ui/shops/cooking/UIMarketChefItemBox.h"

COMPONENT_FROM(UIMarketChef, UIGenericShop)

void UIMarketChef::Awake() {
    Listen(tabs->picked, [this](int) { FillShop(); });
}

void UIMarketChef::FillShop() {
    const auto filter = IngredienteDAO::MarketIngredientFilter(tabs->chosen - 1);  // the first tab shows all
    std::vector<const DAO::Cocina_ingrediente_data*> ingredients;
    for (const DAO::Cocina_ingrediente_tienda* stall : IngredienteDAO::GetStoreIngredients(filter))
        ingredients.push_back(IngredienteDAO::getById(stall->Id_ingrediente));
    Fill(ingredients, [this](const DAO::Cocina_ingrediente_data& ingredient, UIGenericShopItemBox& box) {
        dynamic_cast<UIMarketChefItemBox&>(box).Fill(ingredient);
        box.callbackPurchase = [this, &ingredient](UIGenericShopItemBox& pressed) {
            IngredientItemSelected(ingredient, static_cast<UIMarketChefItemBox&>(pressed));
        };
    });
}

void UIMarketChef::IngredientItemSelected(const DAO::Cocina_ingrediente_data& ingredient,
                                          UIMarketChefItemBox& box) {
    if (!IngredienteDAO::HasRoomFor(ingredient)) return Refuse("cook_shop_no_inventory_space_text");
    if (!CanPay(box.price)) return;
    Engine::Get()->purchaseIngredient(ingredient, 1, box.price);
    box.refreshAmount();
    SoundManager::playSound("tienda_comprar");
}
