// Ingredients: the market and the pantry.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_ingrediente_owned;
struct Cocina_ingrediente_tienda;
}  // namespace DAO

// Gives access to the ingredient rows and to the stall and shelf that belong to each. Lookups by
// id return a link that is null for an unknown ingredient.
class IngredienteDAO {
public:
    // The values are the `Id_familia` of the rows, so the order is part of the data.
    // `GetStoreIngredients` relies on it for its ranges, and `GetFamilyName` makes text keys from
    // the names.
    ENUM_IN_CLASS(IngredientFamily, int, Ternera, Cerdo, Pollo, Pescado, Verdura, Fruta, Setas, Cereales,
                  Pasta, Arroz, Lacteos, Huevos, Especias)
    ENUM_IN_CLASS(MarketIngredientFilter, int, Todo = -1, Carnes, DelHuerto, Hidratos, TodoLoDemas, Novedades)
    ENUM_IN_CLASS(CalidadIngrientesEnum, int, NONE, Baja, Media, Exquisita)  // `Calidad` of the rows
    ENUM_IN_CLASS(IngredientPeso, int, NONE, Pequeno, Mediano,
                  Grande)  // `Peso`: room that it takes in a recipe
    using Ingredient = DAO::Link<const DAO::Cocina_ingrediente_data>;
    using Owned = DAO::Link<DAO::Cocina_ingrediente_owned>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static const std::vector<const DAO::Cocina_ingrediente_data*>& Ingredients();
    static Ingredient getById(std::int64_t id);
    static std::string GetIngredientName(std::int64_t id);
    static std::string GetFamilyName(std::int64_t family);
    static Sprite getIngredientIcon(std::int64_t id);
    static platform::Colour getIngredientQualityColor(std::int64_t id);

    static void CreateIngredientLibrary(std::int64_t savegame);  // the stalls and shelves of a new game
    static void AddMissingPlaces(std::int64_t savegame);         // also in saves older than an ingredient
    // Looks only at the number of the day it is given, so a refill is missed if that day is
    // skipped.
    static void UpdateStoreIngredients(int day);
    static DAO::Link<DAO::Cocina_ingrediente_tienda> GetStoreIngredient(std::int64_t id);
    static std::vector<DAO::Cocina_ingrediente_tienda*> GetStoreIngredients(MarketIngredientFilter filter);
    static Owned getOwnedById(std::int64_t id);
    static std::vector<DAO::Cocina_ingrediente_owned*> getOwnedIngredients();
    // Whether the amount fits, counting the space left in slots that are already in use.
    static bool HasRoomFor(const DAO::Cocina_ingrediente_data& ingredient, std::int64_t amount = 1);
    static void PurchaseIngredient(std::int64_t id, int amount);
    static void RemoveOwnedIngredientAmount(std::int64_t id, int amount);
    // One compartment of the pantry. Several slots can point to the same `owned` row, so `amount`
    // is the share in this slot, not the total.
    struct Slot {
        DAO::Cocina_ingrediente_owned* owned = nullptr;  // none: it is empty
        int amount = 0;
    };
    // Returns exactly `count` slots; those left over stay empty at the end.
    static std::vector<Slot> initializeIngredientSlots(std::size_t count);
    // False if no ingredient fits into the pantry; the player is then alerted and nothing is
    // given.
    static bool sendCompanyPresentIngredient(std::int64_t idCompany);
};
