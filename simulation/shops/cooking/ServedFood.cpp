#include "simulation/shops/cooking/ServedFood.h"

#include <algorithm>

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_especial.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

std::vector<ServedFood> ServedFood::Of(const DAO::Cocina_receta& recipe) {
    constexpr std::size_t room = 3;
    if (recipe.Special_image_id > 0)
        if (const auto dish = CocinaLibraryDAO::GetSpecialRecetaImage(recipe))
            return {{.name = dish->Nombre}};
    std::vector<const DAO::Cocina_ingrediente_data*> ingredients;
    for (const std::int64_t id :
         {recipe.Id_ingrediente1, recipe.Id_ingrediente2, recipe.Id_ingrediente3, recipe.Id_ingrediente4}) {
        const auto ingredient = IngredienteDAO::getById(id);
        if (ingredient && ingredients.size() < room && !std::ranges::count(ingredients, &*ingredient))
            ingredients.push_back(&*ingredient);
    }
    // Spices go last, because the first ingredient is shown largest.
    std::ranges::stable_partition(ingredients, [](auto* one) {
        return one->Id_familia != int(IngredienteDAO::IngredientFamily::Especias);
    });
    std::vector<ServedFood> food;
    for (const auto* ingredient : ingredients) food.push_back({.name = NameOf(*ingredient)});
    const auto put = [&](std::size_t which, platform::vec2 at, float size) {
        food[which].at = at, food[which].size = size;
    };
    if (food.size() == 2) put(0, {-.22f, .2f}, .8f), put(1, {.4f, -.34f}, .6f);
    if (food.size() == 3) put(0, {0, .26f}, .78f), put(1, {.42f, -.36f}, .54f), put(2, {-.42f, -.36f}, .54f);
    return food;
}

std::string ServedFood::NameOf(const DAO::Cocina_ingrediente_data& ingredient) {
    constexpr std::string_view raw = "ingredient_";
    return "served_" + ingredient.Imagen.substr(raw.size());
}
