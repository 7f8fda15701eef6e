#include "ui/shops/cooking/UIMarketChefItemBox.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_ingrediente_tienda.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "ui/cooking/QualityTone.h"
#include "ui/cooking/UIWeight.h"

COMPONENT_FROM(UIMarketChefItemBox, UIGenericShopItemBox, stockText, soldOut, pantryText, weight)

void UIMarketChefItemBox::Fill(const DAO::Cocina_ingrediente_data& ingredient) {
    ingredientData = &ingredient;
    Show(IngredienteDAO::GetIngredientName(ingredient.Id), IngredienteDAO::getIngredientIcon(ingredient.Id));
    title->tone = QualityTone(ingredient.Id);
    starsQuality->count = float(ingredient.Calidad);
    style->text = IngredienteDAO::GetFamilyName(ingredient.Id_familia);
    weight->count = int(ingredient.Peso);
    SetPrice(Discounts::PriceOf(ingredient));
    refreshAmount();
}

void UIMarketChefItemBox::refreshAmount() {
    const std::int64_t id = ingredientData->Id, left = IngredienteDAO::GetStoreIngredient(id)->Stock;
    stockText->text = platform::Join(left, "/", ingredientData->Max_stock);
    pantryText->text = platform::Join(IngredienteDAO::getOwnedById(id)->Cantidad);
    ::Show(button, left > 0);
    ::Show(soldOut, left < 1);
}
