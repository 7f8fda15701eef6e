#include "simulation/shops/cooking/IngredienteDAO.h"

#include "platform/core/Unbuilt.h"

const std::vector<const DAO::Cocina_ingrediente_data*>& IngredienteDAO::Ingredients() {
    UNBUILT;
    static std::vector<const DAO::Cocina_ingrediente_data*> none;
    return none;
}
IngredienteDAO::Ingredient IngredienteDAO::getById(std::int64_t id) {
    return UNBUILT;
}
std::string IngredienteDAO::GetIngredientName(std::int64_t id) {
    // The text of its Imagen.
    return UNBUILT;
}
IngredienteDAO::Sprite IngredienteDAO::getIngredientIcon(std::int64_t id) {
    // "GUI2.0/Cocina/IngredientsFamily/icon_ingrediente_" + its family in small letters + "_128_lvl" +
    // the whole part of Calidad.
    return UNBUILT;
}
IngredienteDAO::Sprite IngredienteDAO::GetIngredientRealSprite(std::string_view name) {
    // From the sheet "GUI2.0/Cocina/IngredientsTextures/ingredientes".
    return UNBUILT;
}
platform::Colour IngredienteDAO::getIngredientQualityColor(std::int64_t id) {
    // Calidad 3 FF7100, 2 008AC6, else 219618.
    return UNBUILT;
}
DAO::Link<DAO::Cocina_ingrediente_tienda> IngredienteDAO::GetStoreIngredient(std::int64_t id) {
    return UNBUILT;
}
std::vector<DAO::Cocina_ingrediente_tienda*> IngredienteDAO::GetStoreIngredients(
    MarketIngredientFilter filter) {
    // Nivel_minimo reached, of the families 0 to 3, 4 to 6, 7 to 9 or 10 to 12. Novedades: those that the
    // last levels brought.
    return UNBUILT;
}
IngredienteDAO::Owned IngredienteDAO::getOwnedById(std::int64_t id) {
    return UNBUILT;
}
std::vector<DAO::Cocina_ingrediente_owned*> IngredienteDAO::getOwnedIngredients() {
    // Cantidad above 0.
    return UNBUILT;
}
void IngredienteDAO::PurchaseIngredient(std::int64_t id, int amount) {
    // From the Stock of the market into the pantry.
    UNBUILT;
}
void IngredienteDAO::RemoveOwnedIngredientAmount(std::int64_t id, int amount) {
    // Not below 0.
    UNBUILT;
}
std::vector<platform::Ref<UIStoreOfFoodItem>> IngredienteDAO::initializeIngredientSlots(
    const std::vector<platform::Ref<UIStoreOfFoodItem>>& slots) {
    // Each ingredient takes as many shelves as Cantidad_por_slot asks for; the others are emptied.
    return UNBUILT;
}
bool IngredienteDAO::sendCompanyPresentIngredient(std::int64_t idCompany) {
    // As that of games, with "cook_shop_no_inventory_space_text".
    return UNBUILT;
}
