#include "ui/shops/UISuperfoodShop.h"

#include "data/tables/Food_data.h"
#include "platform/scene/ComponentType.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "ui/shops/UIGenericShopItemBox.h"

COMPONENT_FROM(UISuperfoodShop, UIGenericShop)

static void ShowStock(const DAO::Food_data& food, UIGenericShopItemBox& box) {
    box.UpdateAlreadyOwned(FoodDAO::getNumOwned(food.Id), FoodDAO::MAX_OWNED_PRODUCTS);
}

void UISuperfoodShop::FillShop() {
    FoodDAO::Foods foods = FoodDAO::GetStoreFoods();
    std::erase_if(foods, [](const DAO::Food_data* food) {
        return food->Type == int(FoodData::TYPE::BREAD) || food->Type == int(FoodData::TYPE::WATER);
    });
    Fill(foods, [this](const DAO::Food_data& food, UIGenericShopItemBox& box) {
        box.Show(LocaleManager::getLiteral(food.Name), FoodDAO::GetFoodSprite(food));
        box.SetPrice(food.Price);
        box.setPowerArrows(0, food.Hunger_reward);
        box.setPowerArrows(1, food.Energy_reward);
        ShowStock(food, box);
        box.callbackPurchase = [this, &food](UIGenericShopItemBox& pressed) { ItemSelected(food, pressed); };
    });
}

void UISuperfoodShop::ItemSelected(const DAO::Food_data& food, UIGenericShopItemBox& box) {
    if (!CanPay(box.price)) return;
    Engine::Get()->PurchaseFood(int(food.Type), 1);
    ShowStock(food, box);
}
